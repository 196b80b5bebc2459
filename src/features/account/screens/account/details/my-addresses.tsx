import type { CustomerAddress } from '@/api/contract/customers'
import { SavedAddress } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { SavedList } from './saved-list'

export function MyAddresses({ addresses }: { addresses: CustomerAddress[] }) {
  const { t } = useTranslation()
  const open = useOpen()
  return (
    <SavedList
      title={t('Account.MyDetails.myAddresses')}
      items={addresses}
      renderItem={(address) => (
        <SavedAddress
          address={address}
          presentation="pressable"
          onRightIconPress={() => open('EditAddressScreen', { address })}
        />
      )}
      emptyText={t('Account.MyDetails.youHaveNoSavedAddresses')}
      addLabel={t('Account.MyDetails.addAnAddress')}
      onAddPress={() => open('AddAddressScreen')}
      testID="my-addresses-wrapper"
      addTestID="my-addresses-add-address-button"
    />
  )
}
