/*
 * Draws the form for a new delivery address. useAddAddress owns the form and the saving,
 * FormProvider hands the form to the fields, and the screen's button runs save and shows its
 * progress.
 */
import { FormProvider } from 'react-hook-form'

import { FormScreen } from '@/components/form-screen/form-screen'
import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { DeliveryDetailsForm } from '@/features/customer/components/delivery-details-form/delivery-details-form'

import { useAddAddress } from './use-add-address'

/** A further delivery address for the customer's record. */
export function AddAddress() {
  const { t, form, save, isSaving } = useAddAddress()
  // Both values come from one call: the form reports that options are shown, and FormScreen
  // receives the scrolling that goes with them.
  const { scrolling, onOptionsShow } = useOptionsInView()
  return (
    <FormScreen
      title={t('Addresses.addAddressDetails')}
      button={{ label: t('Addresses.saveCTA'), onPress: save, loading: isSaving }}
      scrolling={scrolling}
    >
      <FormProvider {...form}>
        <DeliveryDetailsForm
          mobileSupportText={t('AddressSelector.contactYouAboutYourOrder')}
          checkboxMode="save as default"
          onOptionsShow={onOptionsShow}
        />
      </FormProvider>
    </FormScreen>
  )
}
