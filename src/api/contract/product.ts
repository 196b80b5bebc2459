/** What the product and delivery-option endpoints answer. Prices are pounds. */

export type ProductPrice = {
  /** null: the variant has no price and can't be bought. */
  base?: number | null
  min?: number | null
  max?: number | null
  promotionBase?: number | null
  /** The repeat-delivery price that a promotion has matched down. */
  tidewellBase?: number | null
}

export type PricePerUom = {
  base?: number | null
  min?: number | null
  max?: number | null
  uom?: string
}

export type PurchaseTypePrice = {
  purchaseType: string
  price: ProductPrice
  pricePerUom?: PricePerUom | null
  purchaseTypeText?: string
  discount?: string
}

export type ProductCallout = { name: string; startDate: string; endDate: string }

export type PromotionDescription = { description: string }

export type SubscriptionOptions = {
  /** "Tidewell", "HealthPlan" or "Unknown". */
  type: string
  /** "All", "SubscriptionOnly" or "OneTimePurchase". */
  availability: string
  isSubscription: boolean
  frequencies?: number[] | null
  frequencyType?: string | null
  medicationLowerWeight?: number
  medicationUpperWeight?: number
  petTreatmentTypes?: string[]
}

export type ProductVariant = {
  id: string
  name: string
  label: string
  price: ProductPrice
  pricePerUom?: PricePerUom | null
  prices: PurchaseTypePrice[]
  imageUrls?: string[] | null
  isInStock: boolean
  isBuyable?: boolean
  displayOrder?: number
  availableForHomeDelivery: boolean
  availableForClickAndCollect: boolean
  callouts?: ProductCallout[] | null
  promotionDescriptions?: PromotionDescription[] | null
  subscriptionOptions: SubscriptionOptions
}

export type ItemSelectorValue = {
  /** Missing on the first level of a two-level selector, whose values pick a pet type. */
  productId?: string | null
  label: string
  applicableTo?: string[]
}

export type ItemSelector = { key: string; selectorValues: ItemSelectorValue[] }

export type ProductLinkEntry = { type: string; url: string; text: string }

export type ProductGuide = {
  /** A prefix, an underscore and the guide's place in order. */
  id: string
  type: string
  title?: string
  introduction?: string
  footer?: string
  table?: { headers: string[]; rows: string[][] }
}

export type ProductAdditives = {
  analyticalConstituents?: string
  nutritionalAdditives?: string
  sensoryAdditives?: string
  technologicalAdditives?: string
  analyticalAdditives?: string
}

export type OfferTerms = { header: string; body: string[] }

export type BaseProduct = {
  baseProductId: string
  name: string
  label: string
  brand: string[]
  imageUrls: string[]
  productType?: string | null
  callouts?: ProductCallout[] | null
  promotionDescriptions?: PromotionDescription[] | null
  itemSelectors: ItemSelector[]
  price?: ProductPrice | null
  pricePerUom?: PricePerUom | null
  products: ProductVariant[]
  shortDescription?: string | null
  highlights?: string[] | null
  aboutTheProduct?: string | null
  featuresAndBenefits?: string[] | null
  dimensions?: string[] | null
  suitableFor?: string | null
  notSuitableFor?: string | null
  recommendedFor?: string | null
  notRecommendedFor?: string | null
  importantInformation?: string | null
  links?: ProductLinkEntry[] | null
  aboutTheBrandText?: string | null
  careAndSafety?: string | null
  warningsAndSafety?: string | null
  productCare?: string | null
  recyclingAndWEEInformation?: string | null
  regulatoryInformation?: string | null
  composition?: string | null
  additives?: ProductAdditives | null
  calorieContent?: string | null
  guides?: ProductGuide[] | null
  instructions?: string[] | null
  offerTermsAndConditions?: OfferTerms[] | null
}

export type FreeDeliveryOption = {
  deliveryMethod: 'ClickAndCollect' | 'HomeDelivery'
  purchaseTypes: ('OneTime' | 'Tidewell' | 'HealthPlan')[]
  /** Parts in double braces are shown bold. */
  deliveryDetails: { displayText: string }
}
