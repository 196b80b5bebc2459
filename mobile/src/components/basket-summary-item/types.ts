/** What a summary reads of a basket line. */
export type SummaryLine = {
  name?: string | undefined
  price?: number | undefined
  quantity?: number | undefined
  imageUrl?: string | undefined
  promotionPrice?: number | null | undefined
  promotionDescription?: string | null | undefined
  productSubscriptionResponse?:
    | {
        itemType?: string | undefined
        selectedFrequency?: number | null | undefined
        selectedFrequencyType?: string | null | undefined
      }
    | null
    | undefined
}
