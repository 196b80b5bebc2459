import type { ReactNode } from 'react'

export type DeliveryMethodName = 'clickAndCollect' | 'delivery'

export type DeliveryOptionsWords = {
  clickAndCollect: string
  delivery: string
  /** The links that open a method's own page. */
  clickAndCollectCheckStock: string
  deliveryViewOptions: string
  methodNotAvailable: string
  stockLevelError: string
  /** What a screen reader says for the status icon. */
  availableForClickAndCollect: string
  notAvailableForClickAndCollect: string
  availableForDelivery: string
  notAvailableForDelivery: string
}

/** One way to get the products, and whether it can be had. */
export type DeliveryMethodState = {
  method: DeliveryMethodName
  available: boolean
  /** The stock check failed, so that an unavailable method may be available after all. */
  error: boolean
  /** What there is to say about the method while it is available. */
  detail?: ReactNode
  basket: boolean
  translationStrings: DeliveryOptionsWords
}
