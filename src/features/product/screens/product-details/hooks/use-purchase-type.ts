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

  const [purchaseFrequency, setPurchaseFrequency] = useState(usual)
  // What was chosen for one variant says nothing of another.
  const [lastVariant, setLastVariant] = useState(variant)
  if (lastVariant !== variant) {
    setLastVariant(variant)
    setPurchaseFrequency(usual)
  }
  const [interval, setChosenInterval] = useState({ length: 0, unit: options?.frequencyType })
  const [frequencyPickerError, setFrequencyPickerError] = useState('')

  const showTidewell = purchaseFrequency === 'tidewell'
  // An interval goes over to another variant only when that one comes at it too.
  const isOffered =
    interval.unit === options?.frequencyType && options?.frequencies?.includes(interval.length) === true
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
    selectedFrequency: isOffered ? interval.length : 0,
    frequencyPickerError,
    handleFrequencyChange: setPurchaseFrequency,
    handleFrequencyPickerChange: (value: unknown) => {
      setChosenInterval({ length: Number(value) || 0, unit: options?.frequencyType })
      if (value !== 0) setFrequencyPickerError('')
    },
    askForFrequency: () => setFrequencyPickerError(t('ProductDetails.pleaseSelectAFrequency')),
  }
}
