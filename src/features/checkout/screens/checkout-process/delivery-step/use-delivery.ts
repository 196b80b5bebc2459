import { useEffect, useEffectEvent, useState } from 'react'

import type { CheckoutDeliveryMethod } from '@/api/contract/checkout'
import { isHeldBack } from '@/api/request-guard'
import { useToast } from '@/components/design-system'
import { useSaveLatest } from '@/components/use-save-latest'
import { useDeliveryAvailability } from '@/features/availability/use-delivery-availability'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useSaveDeliveryMethodMutation } from '@/features/checkout/checkout-api'
import { queueDeliverySave } from '@/features/checkout/delivery-queue'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'
import { trackPageView } from '@/telemetry/telemetry'

import { useSendDelivery } from './use-send-delivery'

/** How the order can be had, and how the shopper wants it. */
export const useDelivery = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const { data: basket } = useGetBasketQuery()
  const lines = basket?.items ?? []
  const { hasFailed, ...available } = useDeliveryAvailability(lines)
  const savedMethod = useAppSelector((state) => state.checkout.deliveryMethod)
  const [choice, setChoice] = useState<CheckoutDeliveryMethod>()
  const [saveDeliveryMethod] = useSaveDeliveryMethodMutation()
  const method = useSaveLatest(saveDeliveryMethod, queueDeliverySave)
  const sending = useSendDelivery(method.whenSaved)

  const isEmpty = basket !== undefined && !lines.length
  const isCollectionKnown = available.availableForClickAndCollect !== undefined || isEmpty
  const availableForClickAndCollect = available.availableForClickAndCollect ?? isEmpty
  const availableForHomeDelivery = basket !== undefined && available.availableForHomeDelivery
  // Stores that don't answer don't keep anybody from having it delivered.
  const availabilityReady = basket !== undefined && (isCollectionKnown || hasFailed)

  const isPossible = { ClickAndCollect: availableForClickAndCollect, HomeDelivery: availableForHomeDelivery }
  const automatic =
    availabilityReady && choice === undefined
      ? ([savedMethod, 'ClickAndCollect', 'HomeDelivery'] as const).find((candidate) => isPossible[candidate])
      : undefined

  const save = async (chosen: CheckoutDeliveryMethod) => {
    const answer = await method.choose(chosen)
    if (answer?.error && !isHeldBack(answer.error))
      toast.show({ message: t('Delivery.apiError'), variant: 'error', dismissable: false })
  }
  const saveAutomatic = useEffectEvent(save)
  useEffect(() => {
    if (automatic) void saveAutomatic(automatic)
  }, [automatic])

  useEffect(() => void trackPageView('Delivery'), [])

  return {
    t,
    // An order must not go another way than the screen says: what couldn't be saved is chosen again.
    deliveryMethod: method.state === 'failed' ? undefined : (choice ?? automatic),
    handleDeliveryMethodChange: (chosen: CheckoutDeliveryMethod) => {
      setChoice(chosen)
      void save(chosen)
    },
    sending,
    products: lines.map(({ productId, quantity }) => ({ productId, quantity })),
    basketTotal: basket?.totalPrice ?? 0,
    containsSubscription: getBasketItemProperties(lines).containsSubscription,
    availabilityReady,
    availableForClickAndCollect,
    availableForHomeDelivery,
    isCollectionRefused: availabilityReady && isCollectionKnown && !availableForClickAndCollect,
  }
}
