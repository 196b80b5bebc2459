/** One of a member's vouchers. */
export interface CustomerDiscount {
  customerDiscountId: string
  basketDiscountId: string
  discountCode: string
  isNew: boolean
  isUsable: boolean
  discountDescription: string
  discountTarget: string
  validity: string
  image?: string
  discountType: string
  isApplied: boolean
  validIn: string
}

export interface VoucherDetails {
  promotionSummaryText: string
  validUntil: string
  isValidInStore: boolean
  isValidOnline: boolean
  discountBarcodeDetails?: { content: string; source: string }
  tovenwickClubBarcodeDetails: { content: string; source: string }
  promotionDetailsText: string
  termsAndConditions?: string
  isApplied: boolean
}
