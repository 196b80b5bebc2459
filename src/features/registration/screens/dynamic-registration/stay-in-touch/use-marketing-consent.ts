import { useState } from 'react'

import { useToast } from '@/components/design-system'
import { useGetMarketingPreferencesContentQuery } from '@/features/content/content-api'
import type { ContentTooltip } from '@/features/content/marketing-preferences-mapper'
import { useUpdateMarketingConsentsMutation } from '@/features/registration/club-api'
import { useContactPreferencesForm } from '@/features/registration/use-contact-preferences-form'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'
import { setShowLoadingScreen } from '@/store/global-slice'
import { useAppDispatch } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

const consentOf = (isRefused: boolean) => (isRefused ? 'Refused' : 'Given')

const onTooltipPress = (textContent: string, title: string) =>
  openSheet('nested-text-sheet', { payload: { textContent, title } })

export const mapTooltips = (tooltips: ContentTooltip[]) =>
  tooltips.map((tooltip) => ({ ...tooltip, onTooltipPress }))

export const useMarketingConsent = (onStepSubmit: () => Promise<void>) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const { control, handleSubmit } = useContactPreferencesForm()
  const [updateMarketingConsents] = useUpdateMarketingConsentsMutation()
  const { data: screenContent, isLoading: initialisingContent } = useGetMarketingPreferencesContentQuery()
  const [isLoading, setLoading] = useState(false)

  const setBusy = (busy: boolean) => {
    setLoading(busy)
    dispatch(setShowLoadingScreen(busy))
  }

  const submit = handleSubmit(async ({ email, sms }) => {
    setBusy(true)
    const { data } = await updateMarketingConsents({ email: consentOf(email), sms: consentOf(sms) })
    if (data) await onStepSubmit().finally(() => setBusy(false))
    else {
      setBusy(false)
      toast.show({ message: t('MarketingConsent.error'), variant: 'error', dismissable: false })
    }
  })

  const readMore = screenContent?.modals[0]
  return {
    control,
    isLoading,
    initialisingContent,
    screenContent,
    readMore,
    showReadMoreSheet: () =>
      openSheet('marketing-consent-read-more', { payload: { modalContent: readMore } }),
    onSubmit: () => void submit().catch(logErrorToAppInsights),
  }
}
