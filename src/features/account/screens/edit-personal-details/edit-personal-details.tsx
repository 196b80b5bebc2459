import { LoadingFailed } from '@/components/error-message/loading-failed'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useSave } from '@/components/form-screen/use-save'
import { PersonalDetailsForm } from '@/features/customer/components/personal-details-form/personal-details-form'
import {
  contactOf,
  personalDetailsOf,
  usePersonalDetailsForm,
} from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useReadCustomerMutation } from '@/features/customer/customer-api'
import { useSavePersonalDetailsMutation } from '@/features/customer/personal-details-api'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'

/** The customer's name and mobile number. The e-mail address is shown but stays: it is what they sign in with. */
export function EditPersonalDetails() {
  const { t } = useTranslation()
  const [savePersonalDetails] = useSavePersonalDetailsMutation()
  const [readCustomer] = useReadCustomerMutation()
  const record = useGetCustomerQuery()
  const form = usePersonalDetailsForm()
  const { save, isSaving, error } = useSave({
    form,
    readNow: async () => {
      const { data: now } = await readCustomer()
      return now && personalDetailsOf(now)
    },
    send: (person) => savePersonalDetails(contactOf(person)),
    saved: t('Account.alerts.personalDetailsUpdatedSuccess'),
    failed: t('Account.alerts.personalDetailsUpdatedError'),
  })
  if (record.isError && !record.data) return <LoadingFailed onRetry={() => void record.refetch()} />
  return (
    <FormScreen
      title={t('EditPersonalDetails.editPersonalDetails')}
      error={error}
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
