import { useState } from 'react'

import type { ProductVariant } from '@/api/contract/product'
import type { PurchaseType } from '@/features/product/types'
import { useTranslation } from '@/i18n/use-translation'

import { useTidewellPromotion } from './use-tidewell-promotion'

/** Bought once or on repeat: the choice, its default for each variant, and the interval. */
export const usePurchaseType = (variant: ProductVariant | undefined, variants: ProductVariant[]) => {
  const { t } = useTranslation()
  const { tidewellPricing, isTidewellPromotion } = useTidewellPromotion(variant)
  const options = variant?.subscriptionOptions
  const isOneTimeOnly = options?.availability === 'OneTimePurchase'
  const usual: PurchaseType = tidewellPricing && !isOneTimeOnly ? 'tidewell' : 'one-time'

  const [choice, setChoice] = useState<{ for: string | undefined; type: PurchaseType }>()
  const [selectedFrequency, setSelectedFrequency] = useState(0)
  const [frequencyPickerError, setFrequencyPickerError] = useState('')

  // What was chosen for one variant says nothing of another.
  const purchaseFrequency = choice && choice.for === variant?.id ? choice.type : usual
  const showTidewell = purchaseFrequency === 'tidewell'
  const savingTidewellProduct = variants.find(({ subscriptionOptions }) => subscriptionOptions.isSubscription)

  return {
    tidewellPricing,
    isTidewellPromotion,
    purchaseFrequency,
    showTidewell,
    showPurchaseFrequency: options?.availability === 'All' && options.type === 'Tidewell',
    isTidewellTheme: showTidewell || !variant,
    savingTidewellProduct,
    shouldShowTidewellBanner: Boolean(savingTidewellProduct) && !options?.isSubscription,
    selectedFrequency,
    frequencyPickerError,
    handleFrequencyChange: (type: PurchaseType) => setChoice({ for: variant?.id, type }),
    handleFrequencyPickerChange: (value: unknown) => {
      setSelectedFrequency(Number(value) || 0)
      if (value !== 0) setFrequencyPickerError('')
    },
    askForFrequency: () => setFrequencyPickerError(t('ProductDetails.pleaseSelectAFrequency')),
  }
}
