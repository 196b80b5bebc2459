/*
 * Holds the form for a new address and sends it to the customer's record, with messages for
 * success and failure.
 */
import { useSave } from '@/components/form-screen/use-save'
import { useAddDeliveryAddressMutation } from '@/features/customer/addresses-api'
import { useDeliveryDetailsForm } from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { useTranslation } from '@/i18n/use-translation'

export const useAddAddress = () => {
  const { t } = useTranslation()
  const [addDeliveryAddress] = useAddDeliveryAddressMutation()
  // It may be for somebody else, so nothing is filled in.
  const form = useDeliveryDetailsForm({}, false)
  const { save, isSaving } = useSave({
    form,
    // Translates the form's names into those of the API: checkbox becomes isPrimary and
    // mobileNumber becomes phoneNumber. The remaining fields go through unchanged.
    send: ({ checkbox: isPrimary, mobileNumber: phoneNumber, ...lines }) =>
      addDeliveryAddress({ ...lines, phoneNumber, isPrimary, isReusable: true }),
    saved: t('Account.alerts.addAddressSuccess'),
    failed: t('Account.alerts.addAddressError'),
  })
  return { t, form, save, isSaving }
}
