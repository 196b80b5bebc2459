import {
  colours,
  SavedAddress,
  SavedDetailsTab,
  ShowMoreList,
  Stack,
  Text,
  View,
} from '@/components/design-system'
import {
  AddressFormWithLookup,
  type AddressFormWithLookupProps,
} from '@/features/customer/components/address-form/address-form-with-lookup'
import { useTranslation } from '@/i18n/use-translation'

import type { useBillingAddressSelector } from './use-billing-address-selector'

type BillingAddressSelectorProps = ReturnType<typeof useBillingAddressSelector> &
  Pick<AddressFormWithLookupProps, 'onOptionsShow'> & {
    onNewAddressSelection?: AddressFormWithLookupProps['onAddressSelection']
    showMoreThreshold?: number | undefined
  }

/**
 * One of the customer's billing addresses, or a new one. It is given what its screen's `useBillingAddressSelector`
 * returns, and stands inside the provider of a `useAddressForm`.
 */
export function BillingAddressSelector({
  onNewAddressSelection,
  onOptionsShow,
  showMoreThreshold = 1,
  ...selector
}: BillingAddressSelectorProps) {
  const { t } = useTranslation()
  return (
    <SavedDetailsTab
      savedTabTitle={t('AddressSelector.savedAddresses')}
      newTabTitle={t('AddressSelector.addNewAddress')}
      disabledTabs={selector.addresses.length ? [] : ['saved']}
      selectedTab={selector.selectedTab}
      onTabPress={selector.selectTab}
      savedTabChildren={
        <View
          role="radiogroup"
          accessibilityLabel={t('AddressSelector.savedAddresses')}
          testID="billing-address-selector-saved-container"
        >
          <ShowMoreList
            data={selector.addresses}
            isChosen={({ id }) => id === selector.chosenAddress?.id}
            showMoreThreshold={showMoreThreshold}
            renderItem={({ id, line1, line2, city, postcode }, index) => (
              <View testID={`saved-billing-address-${index}`}>
                <SavedAddress
                  // Without a name the card offers nothing about default addresses.
                  address={{ id, line1, line2, city, postcode }}
                  hideRightIcon
                  selected={id === selector.chosenAddress?.id}
                  onSelect={selector.selectAddress}
                />
              </View>
            )}
          />
        </View>
      }
      newTabChildren={
        <Stack spacing="lg">
          <AddressFormWithLookup
            checkboxMode="hidden"
            onAddressSelection={onNewAddressSelection}
            onOptionsShow={onOptionsShow}
          />
          {selector.billingAddressId ? (
            <View bgColor={colours.neutral.snow.value} borderRadius={8} padding="lg">
              <Text variant="caption">{t('BillingAddressSelector.newBillingAddressAdvice')}</Text>
            </View>
          ) : null}
        </Stack>
      }
    />
  )
}
