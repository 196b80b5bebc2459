import { useState } from 'react'

import { useToast } from '@/components/design-system'
import { fetchBarcode } from '@/features/customer/accept-sign-in'
import { setSelectedComponent } from '@/features/customer/account-slice'
import { getCustomerId, selectCustomerId } from '@/features/customer/customer-slice'
import { useAuth } from '@/features/customer/use-auth'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import {
  useRegisterForVipMutation,
  useUpdateMarketingConsentsMutation,
} from '@/features/registration/club-api'
import { noRefusals, useContactPreferencesForm } from '@/features/registration/use-contact-preferences-form'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { openPage } from '@/navigation/ways-out'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

export const sheetId = 'accept-terms-sheet'

const consentOf = (isRefused: boolean) => (isRefused ? 'Refused' : 'Given')

/** @param pageToast Shows above the screens, so that its words outlive the sheet. */
export const useAcceptTermsSheet = (pageToast: ReturnType<typeof useToast>) => {
  const { t } = useTranslation()
  const sheetToast = useToast()
  const dispatch = useAppDispatch()
  const open = useOpen()
  const { signOut } = useAuth()
  const customerId = useAppSelector(selectCustomerId) ?? undefined
  const recorded = useGetCustomerQuery().data?.marketingConsent
  // Joining the club takes back no refusal.
  const { control, handleSubmit } = useContactPreferencesForm({
    ...noRefusals,
    email: recorded?.email === 'Refused',
    sms: recorded?.sms === 'Refused',
  })
  const [acceptedTerms, setAccepted] = useState(false)
  const [termsError, setTermsError] = useState(false)
  const [registerForVip, registration] = useRegisterForVipMutation()
  const [updateMarketingConsents, consents] = useUpdateMarketingConsentsMutation()

  const setAcceptedTerms = (accepted: boolean) => {
    setAccepted(accepted)
    if (accepted) setTermsError(false)
  }

  const submitForm = handleSubmit(async ({ email, sms }) => {
    if (!acceptedTerms) return setTermsError(true)
    const joined = await registerForVip()
    // The next customer has consents of their own.
    if (dispatch(getCustomerId()) !== customerId) return undefined
    const saved = await updateMarketingConsents({ email: consentOf(email), sms: consentOf(sms) })
    if (joined.error || saved.error) {
      // A new member isn't kept here for the sake of the consents: the account has them too.
      const toast = joined.error ? sheetToast : pageToast
      toast.show({ message: t('MarketingConsent.error'), variant: 'error', dismissable: false })
    }
    if (joined.error) return undefined
    // There was no card to draw when the customer signed in.
    void dispatch(fetchBarcode(customerId))
    return SheetManager.hide(sheetId)
  })

  const navigateToSubscriptions = async () => {
    dispatch(setSelectedComponent('petcarePlans'))
    await SheetManager.hide(sheetId)
    open('AccountSelectorScreen')
  }

  const signOutAndShopAsGuest = async () => {
    await SheetManager.hide(sheetId)
    await signOut()
    open('HomeScreen')
  }

  return {
    acceptedTerms,
    setAcceptedTerms,
    termsError,
    control,
    isLoading: registration.isLoading || consents.isLoading,
    submitForm: () => void submitForm().catch(logErrorToAppInsights),
    handleLink: (url: string) => openPage(url),
    navigateToSubscriptions: () => void navigateToSubscriptions().catch(logErrorToAppInsights),
    handleSignOutPress: () => void signOutAndShopAsGuest().catch(logErrorToAppInsights),
  }
}
