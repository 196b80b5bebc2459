import { useEffect } from 'react'

import { useToast } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { SheetManager } from '@/platform/sheets'
import { addPassResultListener } from '@/platform/wallet'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

const showCard = () => {
  SheetManager.show('vip-club-card-sheet').catch(logErrorToAppInsights)
}

/** The card's sheet has closed by the time that the wallet answers, so the answer is told here. */
export const useVipBanner = () => {
  const { t } = useTranslation()
  const toast = useToast()
  useEffect(
    () =>
      addPassResultListener(({ status }) => {
        if (status === 'cancelled') showCard()
        else if (status === 'success')
          toast.show({
            message: t('YourVipClubCardSheet.addToWallet.addedSuccessfullyToast'),
            variant: 'success',
          })
        else toast.show({ message: t('YourVipClubCardSheet.addToWallet.errorToast'), variant: 'error' })
      }),
    [t, toast],
  )
  return { handleVipBannerPress: showCard }
}
