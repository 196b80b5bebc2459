import type { PickerSelectItem } from '../picker-select/types'

export type PurchaseItemType = 'OneTimePurchase' | 'SubscriptionOnly'

export type BasketItemWords = {
  removeButton: string
  clickAndCollect: string
  delivery: string
  frequencyTitle: string
  tidewellRadio: string
  oneTimeRadio: string
  frequencyPickerHint: string
  frequencyPickerLabel: string
  quantityPickerLabel: string
}

export type BasketItemProps = {
  title?: string | undefined
  attribute?: string | undefined
  imageUrl?: string | undefined
  price?: number | undefined
  promotionPrice?: number | null | undefined
  promotionDescription?: string | undefined
  /** The price shown is from before a change that is under way. */
  isPriceUpdating?: boolean | undefined
  locale?: string | undefined
  /** The quantity that the basket holds. */
  quantity?: number | undefined
  quantityOptions?: PickerSelectItem[] | undefined
  onQuantityOpen?: (() => void) | undefined
  /** The picker shows the new quantity at once. A promise that rejects sets it back. */
  onQuantityChange?: ((quantity: number) => unknown) | undefined
  /** "OutOfStock" dims the line and locks its quantity. */
  stockLevel?: string | undefined
  /** The banner shows when it has a title. */
  stockTitle?: string | undefined
  stockMessage?: string | undefined
  stockPrompt?: string | undefined
  itemType?: string | undefined
  /** "Tidewell" or "HealthPlan" for a line on repeat delivery. */
  subscriptionType?: string | undefined
  frequencyOptions?: PickerSelectItem[] | undefined
  selectedFrequency?: number | undefined
  onSubscriptionDurationChange?: ((frequency: number) => void) | undefined
  showPurchaseTypeRadios?: boolean | undefined
  onRadioPress?: ((itemType: PurchaseItemType) => void) | undefined
  clickAndCollect?: boolean | undefined
  delivery?: boolean | undefined
  onPress?: (() => void) | undefined
  onRemovePress?: (() => void) | undefined
  /** What a screen reader says for the remove control. */
  accessibilityLabel?: string | undefined
  testID?: string | undefined
  translationStrings: BasketItemWords
}
