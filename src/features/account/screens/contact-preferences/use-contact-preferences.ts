/*
 * Translates between the consents in the customer's record and the opt-out boxes of the form, and
 * saves the changes. The two say opposite things, so reading goes through optOutsOf and sending
 * through consentsOf. The form starts from the cached customer, while saving can read the record
 * afresh.
 */
import type { Consent, MarketingConsent } from '@/api/contract/customers'
import { useToast } from '@/components/design-system'
import { useSave } from '@/components/form-screen/use-save'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useReadCustomerMutation } from '@/features/customer/customer-api'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useUpdateMarketingConsentsMutation } from '@/features/registration/club-api'
import {
  useContactPreferencesForm,
  type ContactPreferences,
} from '@/features/registration/use-contact-preferences-form'
import { useTranslation } from '@/i18n/use-translation'

/**
 * A ticked box is a refusal: true gives 'Refused', while false or a missing value gives 'Given'.
 */
const consentOf = (isRefused = false): Consent => (isRefused ? 'Refused' : 'Given')

/** A ticked box means that the customer doesn't want to be contacted that way: what isn't given is refused. */
const optOutsOf = ({ email, sms, phone, mail, digital }: MarketingConsent = {}): ContactPreferences => ({
  email: email !== 'Given',
  sms: sms !== 'Given',
  phone: phone !== 'Given',
  post: mail !== 'Given',
  digital: digital !== 'Given',
})

/**
 * The way back from optOutsOf, with `post` named `mail` again. A consent missing from the record
 * doesn't stay missing: undefined ticks its box, and the ticked box is sent as 'Refused'.
 */
const consentsOf = ({ email, sms, phone, post, digital }: ContactPreferences): MarketingConsent => ({
  email: consentOf(email),
  sms: consentOf(sms),
  phone: consentOf(phone),
  mail: consentOf(post),
  digital: consentOf(digital),
})

export const useContactPreferences = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  const { data: customer, isError, refetch } = useGetCustomerQuery()
  const [readCustomer] = useReadCustomerMutation()
  const [updateMarketingConsents] = useUpdateMarketingConsentsMutation()
  const form = useContactPreferencesForm(optOutsOf(customer?.marketingConsent))
  const { save, isSaving } = useSave({
    form,
    // Asks for the record through a mutation, so the answer isn't taken from the query's cache,
    // and puts it in the form's terms for comparison with the boxes. If the read fails, the result
    // is undefined, not a set of ticked boxes.
    readNow: async () => {
      const { data: now } = await readCustomer()
      return now && optOutsOf(now.marketingConsent)
    },
    // The full set of consents is sent, not just the boxes that changed.
    send: (optOuts) => updateMarketingConsents(consentsOf(optOuts)),
    onFailed: () => {
      toast.show({ message: t('MarketingConsent.error'), variant: 'error', dismissable: false })
      return undefined
    },
  })
  return {
    t,
    control: form.control,
    save,
    isSaving,
    // Until the record is there, every box would count as ticked.
    canSave: customer !== undefined,
    hasFailed: isError && !customer,
    reload: () => void refetch(),
    navigateToPrivacyPolicy: () => void navigateToPrivacyPolicy(),
  }
}
