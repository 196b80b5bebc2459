import { useState } from 'react'

import { useToast } from '@/components/design-system'
import { useSwitchItemPurchaseTypeMutation } from '@/features/basket/basket-api'
import type { BasketItem } from '@/features/basket/basket-mappers'
import { queueBasketChange } from '@/features/basket/basket-queue'
import { selectBasketId } from '@/features/basket/basket-slice'
import { readBasketNow } from '@/features/basket/basket-summary-api'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

const firstFrequency = 4

/** Buys a line another way, or at another interval. */
export const useChangeLine = (scrollToTop: () => void) => {
  const { t } = useTranslation()
  const toast = useToast()
  const basketId = useAppSelector(selectBasketId)
  const dispatch = useAppDispatch()
  const [isSwitchingItem, setIsSwitchingItem] = useState(false)
  const [switchItemPurchaseType] = useSwitchItemPurchaseTypeMutation()

  /** Without a frequency the line becomes a one-time purchase. */
  const replace = async ({ basketItemId }: BasketItem, frequency?: number) => {
    // Busy from the press on, also while earlier changes are still under way.
    setIsSwitchingItem(true)
    const isDone = await queueBasketChange(async () => {
      // The line is removed and added again: it must be the line as it is now.
      const reading = basketId ? await dispatch(readBasketNow(basketId)) : undefined
      const line = reading?.isSuccess && reading.data.items.find((item) => item.basketItemId === basketItemId)
      if (!line) return false
      const { baseProductId, productId, quantity, productSubscriptionResponse: purchase } = line
      const repeat = frequency && {
        frequency,
        frequencyType: purchase?.subscriptionFrequency,
        subscriptionType: 'Tidewell',
      }
      const result = await switchItemPurchaseType({
        baseProductId,
        productId,
        basketItemId,
        quantity,
        ...repeat,
      })
      return !result.error
    })
    setIsSwitchingItem(false)
    return isDone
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
