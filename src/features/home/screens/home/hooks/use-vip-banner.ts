import { useEffect } from 'react'

import { useToast } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'
import { addPassResultListener } from '@/platform/wallet'

const showCard = () => openSheet('vip-club-card-sheet')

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
