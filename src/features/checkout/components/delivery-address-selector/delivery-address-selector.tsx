import { SavedAddress, SavedDetailsTab, ShowMoreList, View } from '@/components/design-system'
import type { AddressFormWithLookupProps } from '@/features/customer/components/address-form/address-form-with-lookup'
import { DeliveryDetailsForm } from '@/features/customer/components/delivery-details-form/delivery-details-form'
import { useTranslation } from '@/i18n/use-translation'

import { useDeliveryAddressSelector, type DeliveryAddressSelection } from './use-delivery-address-selector'

type DeliveryAddressSelectorProps = DeliveryAddressSelection &
  Pick<AddressFormWithLookupProps, 'onAddressReset' | 'onOptionsShow' | 'checkboxProps'> & {
    onNewAddressSelection?: AddressFormWithLookupProps['onAddressSelection']
  }

/** One of the customer's addresses, or a new one. It stands inside the provider of a `useDeliveryDetailsForm`. */
export function DeliveryAddressSelector({
  onNewAddressSelection,
  onAddressReset,
  onOptionsShow,
  checkboxProps,
  ...selection
}: DeliveryAddressSelectorProps) {
  const { t } = useTranslation()
  const selector = useDeliveryAddressSelector(selection)
  return (
    <SavedDetailsTab
      savedTabTitle={t('AddressSelector.savedAddresses')}
      newTabTitle={t('AddressSelector.addNewAddress')}
      disabledTabs={selector.addresses.length ? [] : ['saved']}
      selectedTab={selector.selectedTab}
      onTabPress={selector.selectTab}
      savedTabChildren={
        <View role="radiogroup" accessibilityLabel={t('AddressSelector.savedAddresses')}>
          <ShowMoreList
            data={selector.addresses}
            isChosen={({ id }) => id === selector.chosenId}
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
        </View>
      }
      newTabChildren={
        <DeliveryDetailsForm
          onAddressReset={onAddressReset}
          onOptionsShow={onOptionsShow}
          checkboxProps={checkboxProps}
          mobileSupportText={t('AddressSelector.contactYouAboutYourOrder')}
          onAddressSelection={onNewAddressSelection}
        />
      }
    />
  )
}
