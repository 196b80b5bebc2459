import { useState } from 'react'

import { useToast } from '@/components/design-system'
import { generateFrequencyData } from '@/components/frequency-selector/generate-frequency-data'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import {
  useRemoveItemFromBasketMutation,
  useUpdateBasketQuantityMutation,
} from '@/features/basket/basket-api'
import { BASKET_ITEM_MAX_QUANTITY } from '@/features/basket/basket-items'
import type { BasketItem } from '@/features/basket/basket-mappers'
import { queueBasketChange } from '@/features/basket/basket-queue'
import type { TextKey } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { getStock } from './supply'

const upTo = (maximum: number) =>
  Array.from({ length: maximum }, (_, index) => ({
    key: String(index + 1),
    label: String(index + 1),
    value: index + 1,
  }))

const stockTexts: Record<'OutOfStock' | 'Limited', { title: TextKey; message: TextKey }> = {
  OutOfStock: { title: 'Basket.Stock.outOfStockTitle', message: 'Basket.Stock.outOfStockMessage' },
  Limited: { title: 'Basket.Stock.limitedTitle', message: 'Basket.Stock.limitedMessage' },
}

/** What a shopper can do with one line of the basket. */
export const useBasketItemContainer = (item: BasketItem) => {
  const { t } = useTranslation()
  const toast = useToast()
  const open = useOpen()
  const [updateQuantity] = useUpdateBasketQuantityMutation()
  const [removeItem] = useRemoveItemFromBasketMutation()
  const [maximum, setMaximum] = useState(BASKET_ITEM_MAX_QUANTITY)
  const [isRemoved, setIsRemoved] = useState(false)

  const { basketItemId, productId, baseProductId } = item
  const { level, available } = getStock(item)
  const purchase = item.productSubscriptionResponse
  const isOnRepeat = purchase?.itemType === 'SubscriptionOnly'
  const stock = level === 'OutOfStock' || level === 'Limited' ? stockTexts[level] : undefined

  const fail = (message: TextKey) => toast.show({ message: t(message), variant: 'error' })

  const [remove] = useOneAtATime(async () => {
    if (isRemoved) return
    setIsRemoved(true)
    const { error } = await queueBasketChange(() => removeItem({ basketItemId }))
    if (!error)
      return toast.show({ message: t('Basket.Alert.removeItemFromBasketSuccess'), variant: 'success' })
    setIsRemoved(false)
    return fail('Basket.Alert.removeItemFromBasketFailure')
  })

  return {
    isRemoved,
    options: upTo(maximum),
    onQuantityOpen: () => {
      if (level === 'Limited' && available !== undefined)
        setMaximum(Math.min(available, BASKET_ITEM_MAX_QUANTITY))
    },
    /** Rejects when the basket keeps its quantity. */
    onQuantityChange: (quantity: number) =>
      queueBasketChange(async () => {
        const result = await updateQuantity({ quantity, basketItemId, productId })
        if (!result.error) return
        fail('Basket.Alert.updateQuantityFailure')
        throw new Error('The quantity was refused')
      }),
    onRemovePress: () => void remove(),
    onBasketItemPress: () => open('ProductDetails', { baseProductId }),
    stockLevel: level,
    stockTitle: stock && t(stock.title),
    stockMessage: stock && t(stock.message),
    stockPrompt:
      level === 'Limited' && available !== undefined
        ? t('Basket.Stock.limitedPrompt', { availableQuantity: available })
        : undefined,
    frequencies: isOnRepeat
      ? generateFrequencyData({
          frequencies: purchase.frequencies,
          frequencyType: purchase.subscriptionFrequency,
        })
      : undefined,
    promotionalText:
      isOnRepeat && !item.productDiscountType?.includes('Tidewell')
        ? t('BasketItem.promotionalPrice')
        : item.promotionDescription,
  }
}
