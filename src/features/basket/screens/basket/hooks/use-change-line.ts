import { useState } from 'react'

import { useToast } from '@/components/design-system'
import type { BasketItem } from '@/features/basket/basket-mappers'
import { queueBasketChange } from '@/features/basket/basket-queue'
import { useSwitchItemPurchaseTypeMutation } from '@/features/basket/switch-purchase'
import { useTranslation } from '@/i18n/use-translation'

const firstFrequency = 4

/** Buys a line another way, or at another interval. */
export const useChangeLine = (scrollToTop: () => void) => {
  const { t } = useTranslation()
  const toast = useToast()
  const [isSwitchingItem, setIsSwitchingItem] = useState(false)
  const [switchItemPurchaseType] = useSwitchItemPurchaseTypeMutation()

  /** Without a frequency the line becomes a one-time purchase. */
  const replace = async (line: BasketItem, frequency?: number) => {
    // Busy from the press on, also while earlier changes are still under way.
    setIsSwitchingItem(true)
    const { baseProductId, productId, basketItemId, quantity, productSubscriptionResponse: purchase } = line
    const repeat = frequency && {
      frequency,
      frequencyType: purchase?.subscriptionFrequency,
      subscriptionType: 'Tidewell',
    }
    const { error } = await queueBasketChange(() =>
      switchItemPurchaseType({ baseProductId, productId, basketItemId, quantity, ...repeat }),
    )
    setIsSwitchingItem(false)
    return !error
  }

  return {
    isSwitchingItem,
    changePurchaseType: async (line: BasketItem, purchaseType: string) => {
      if (await replace(line, purchaseType === 'SubscriptionOnly' ? firstFrequency : undefined)) scrollToTop()
      else toast.show({ message: t('Basket.Alert.updateItemTypeFailure'), variant: 'error' })
    },
    changeSubscriptionFrequency: async (line: BasketItem, frequency: number) => {
      if (!(await replace(line, frequency)))
        toast.show({ message: t('Basket.Alert.updateFrequencyFailure'), variant: 'error' })
    },
  }
}
