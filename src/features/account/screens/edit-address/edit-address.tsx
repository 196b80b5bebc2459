/*
 * Lets the customer change or remove a saved delivery address. The route names the address, the
 * customer's record supplies its current state, and useEditAddress turns that into a form with its
 * saving and error. The primary address is treated differently: it has no remove button and its
 * default checkbox is locked, so this screen can't take the default away without another address
 * getting it.
 */
import { FormProvider } from 'react-hook-form'
import { Pressable } from 'react-native'

import type { CustomerAddress } from '@/api/contract/customers'
import { colours, Icon, spacing, Text } from '@/components/design-system'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { DeliveryDetailsForm } from '@/features/customer/components/delivery-details-form/delivery-details-form'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { useEditAddress } from './use-edit-address'
import { useRemoveAddress } from './use-remove-address'

/**
 * A component of its own, so that useRemoveAddress runs just where removal is offered; a hook
 * couldn't be called conditionally in the screen.
 */
function RemoveButton({ address }: { address: CustomerAddress }) {
  const { t } = useTranslation()
  const remove = useRemoveAddress(address)
  const colour = colours.neutral.silver.value
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={12}
      onPress={remove}
      style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}
    >
      <Icon name="DeleteFill" width={16} color={colour} />
      <Text variant="caption" bold underline color={colour}>
        {t('Addresses.remove')}
      </Text>
    </Pressable>
  )
}

/** One of the customer's saved addresses, to be changed or removed. */
export function EditAddress({ route }: { route: RouteOf<'EditAddressScreen'> }) {
  const { data: customer } = useGetCustomerQuery()
  const { address: opened } = route.params
  // The record's copy comes first, as the one in the params dates from when the screen was opened.
  // The params still serve while the customer is loading, or when the id is no longer in the list,
  // for instance once the address has been removed.
  const address = customer?.deliveryAddresses.find(({ id }) => id === opened.id) ?? opened
  const { t, form, save, isSaving, error } = useEditAddress(address)
  const { scrolling, onOptionsShow } = useOptionsInView()
  return (
    <FormScreen
      title={t('Addresses.editAddressDetails')}
      action={address.isPrimary ? null : <RemoveButton address={address} />}
      button={{ label: t('Addresses.saveCTA'), onPress: save, loading: isSaving }}
      error={error}
      scrolling={scrolling}
    >
      <FormProvider {...form}>
        <DeliveryDetailsForm
          mobileSupportText={t('AddressSelector.contactYouAboutYourOrder')}
          checkboxMode="save as default"
          checkboxProps={{ disabled: address.isPrimary }}
          onOptionsShow={onOptionsShow}
        />
      </FormProvider>
    </FormScreen>
  )
}
