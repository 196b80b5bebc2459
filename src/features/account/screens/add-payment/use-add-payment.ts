/*
 * Connects the card form to the storing of the card and reports how it went. useStoreCard does the
 * storing and also supplies the address form and other parts that the screen draws, which are
 * passed on with the rest of the result.
 */
import { useState } from 'react'

import { api } from '@/api/api'
import { useToast } from '@/components/design-system'
import { useSave } from '@/components/form-screen/use-save'
import { useStoreCard } from '@/features/checkout/components/card-payment/use-store-card'
import { useCreditCardForm } from '@/features/checkout/components/credit-card-form/use-credit-card-form'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import { config } from '@/platform/config'
import { useAppDispatch } from '@/store/hooks'

export const useAddPayment = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const cardForm = useCreditCardForm(true)
  const { storeCard, ...card } = useStoreCard(cardForm)
  const [isPrimary, setIsPrimary] = useState(false)

  const { save, isSaving } = useSave({
    send: async () => {
      // Three outcomes are told apart: 'refused' shows a toast, a falsy one ends without a message
      // from here, and any other is returned as data. The first two return an object with no data
      // in it.
      const outcome = await storeCard({ isPrimary, isHidden: false })
      if (outcome === 'refused') toast.show({ message: t('Common.errors.generic'), variant: 'error' })
      if (!outcome || outcome === 'refused') return {}
      // Whatever the bank was told, the list shows whether the card was kept.
      dispatch(api.util.invalidateTags(['PaymentCards']))
      return { data: outcome }
    },
  })

  return {
    ...card,
    t,
    cardForm,
    saveAsDefault: isPrimary,
    // The updater works from the latest state, so two presses before a render cancel each other
    // out.
    handleSaveAsDefaultPress: () => setIsPrimary((before) => !before),
    save,
    isSaving,
    openTermsAndConditions: () =>
      openPage(t('Common.termsAndConditionUrl', { webBase: config.WEB_BASE_URL })),
  }
}
