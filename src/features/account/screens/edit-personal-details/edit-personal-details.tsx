import { LoadingFailed } from '@/components/error-message/loading-failed'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useSave } from '@/components/form-screen/use-save'
import { useSavePersonalDetailsMutation } from '@/features/checkout/checkout-api'
import { PersonalDetailsForm } from '@/features/customer/components/personal-details-form/personal-details-form'
import { usePersonalDetailsForm } from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'

/** The customer's name and mobile number. The e-mail address is shown but stays: it is what they sign in with. */
export function EditPersonalDetails() {
  const { t } = useTranslation()
  const [savePersonalDetails] = useSavePersonalDetailsMutation()
  const record = useGetCustomerQuery()
  const form = usePersonalDetailsForm()
  const { save, isSaving } = useSave({
    form,
    send: ({ firstName, lastName, mobileNumber: phoneNumber }) =>
      savePersonalDetails({ firstName, lastName, phoneNumber }),
    saved: t('Account.alerts.personalDetailsUpdatedSuccess'),
    failed: t('Account.alerts.personalDetailsUpdatedError'),
  })
  if (record.isError && !record.data) return <LoadingFailed onRetry={() => void record.refetch()} />
  return (
    <FormScreen
      title={t('EditPersonalDetails.editPersonalDetails')}
      button={{
        label: t('EditPersonalDetails.save'),
        accessibilityLabel: t('EditPersonalDetails.A11y.save'),
        onPress: save,
        loading: isSaving,
      }}
      testID="edit-details-scroll-container"
    >
      <PersonalDetailsForm control={form.control} showEmailField />
    </FormScreen>
  )
}
