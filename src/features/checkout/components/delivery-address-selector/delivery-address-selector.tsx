import { SavedAddress, SavedDetailsTab, ShowMoreList } from '@/components/design-system'
import { DeliveryDetailsForm } from '@/features/account/components/delivery-details-form/delivery-details-form'
import { useTranslation } from '@/i18n/use-translation'

import type { AddressFormWithLookupProps } from '../address-form/address-form-with-lookup'
import { type DeliveryAddressSelection, useDeliveryAddressSelector } from './use-delivery-address-selector'

type DeliveryAddressSelectorProps = DeliveryAddressSelection &
  Pick<AddressFormWithLookupProps, 'onAddressReset' | 'onOptionsShow' | 'checkboxProps'> & {
    onNewAddressSelection?: AddressFormWithLookupProps['onAddressSelection']
  }

/** One of the customer's addresses, or a new one. It stands inside the provider of a `useDeliveryDetailsForm`. */
export function DeliveryAddressSelector({
  onSavedAddressSelection,
  onTabPress,
  onSaveAsPrimaryAddress,
  onNewAddressSelection,
  ...form
}: DeliveryAddressSelectorProps) {
  const { t } = useTranslation()
  const selector = useDeliveryAddressSelector({ onSavedAddressSelection, onTabPress, onSaveAsPrimaryAddress })
  return (
    <SavedDetailsTab
      savedTabTitle={t('AddressSelector.savedAddresses')}
      newTabTitle={t('AddressSelector.addNewAddress')}
      disabledTabs={selector.addresses.length ? [] : ['saved']}
      selectedTab={selector.selectedTab}
      onTabPress={selector.selectTab}
      savedTabChildren={
        <ShowMoreList
          data={selector.addresses}
          renderItem={(address) => (
            <SavedAddress
              key={address.id}
              address={address}
              hideRightIcon
              selected={address.id === selector.chosenId}
              onSelect={selector.selectAddress}
              saveAsPrimary={address.id === selector.primaryMark}
              onSaveAsPrimaryToggle={selector.togglePrimaryMark}
            />
          )}
        />
      }
      newTabChildren={
        <DeliveryDetailsForm
          {...form}
          mobileSupportText={t('AddressSelector.contactYouAboutYourOrder')}
          onAddressSelection={onNewAddressSelection}
        />
      }
    />
  )
}
