import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native'

import type { CheckoutDeliveryMethod } from '@/api/contract/checkout'
import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useSaveDeliveryMethodMutation } from '@/features/checkout/checkout-api'
import { useDeliveryAvailability } from '@/features/checkout/use-delivery-availability'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'
import { trackPageView } from '@/telemetry/telemetry'

/** How the order can be had, and how the shopper wants it. */
export const useDelivery = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const { data: basket } = useGetBasketQuery()
  const lines = basket?.items ?? []
  const { hasFailed, ...available } = useDeliveryAvailability(lines)
  const savedMethod = useAppSelector((state) => state.checkout.deliveryMethod)
  const [choice, setChoice] = useState<CheckoutDeliveryMethod>()
  const [saveDeliveryMethod, { isError: isRefused }] = useSaveDeliveryMethodMutation()

  const isEmpty = basket !== undefined && !lines.length
  const isCollectionKnown = available.availableForClickAndCollect !== undefined || isEmpty
  const availableForClickAndCollect = available.availableForClickAndCollect ?? isEmpty
  const availableForHomeDelivery = basket !== undefined && available.availableForHomeDelivery
  // Stores that don't answer don't keep anybody from having it delivered.
  const availabilityReady = basket !== undefined && (isCollectionKnown || hasFailed)

  const isPossible = { ClickAndCollect: availableForClickAndCollect, HomeDelivery: availableForHomeDelivery }
  const automatic =
    availabilityReady && choice === undefined
      ? ([savedMethod, 'ClickAndCollect', 'HomeDelivery'] as const).find((method) => isPossible[method])
      : undefined

  const save = async (method: CheckoutDeliveryMethod) => {
    if (!hasData(await saveDeliveryMethod(method)))
      toast.show({ message: t('Delivery.apiError'), variant: 'error', dismissable: false })
  }
  const saveAutomatic = useEffectEvent(save)
  useEffect(() => {
    if (automatic) void saveAutomatic(automatic)
  }, [automatic])

  useEffect(() => void trackPageView('Delivery'), [])

  const scrollViewRef = useRef<ScrollViewInstance>(null)
  const offset = useRef(0)

  return {
    t,
    // An order must not go another way than the screen says: what couldn't be saved is chosen again.
    deliveryMethod: isRefused ? undefined : (choice ?? automatic),
    handleDeliveryMethodChange: (method: CheckoutDeliveryMethod) => {
      setChoice(method)
      void save(method)
    },
    products: lines.map(({ productId, quantity }) => ({ productId, quantity })),
    basketTotal: basket?.totalPrice ?? 0,
    containsSubscription: getBasketItemProperties(lines).containsSubscription,
    availabilityReady,
    availableForClickAndCollect,
    availableForHomeDelivery,
    isCollectionRefused: availabilityReady && isCollectionKnown && !availableForClickAndCollect,
    scrollViewRef,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y
    },
    /** Brings the addresses that were found into view. */
    scrollToShowOptions: ({ nativeEvent }: LayoutChangeEvent) =>
      scrollViewRef.current?.scrollTo({ x: 0, y: offset.current + nativeEvent.layout.height }),
  }
}
