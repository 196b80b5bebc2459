export type VoucherProps = {
  /** The text of the tag. */
  discountType?: string | undefined
  /** What the voucher saves, and on what. */
  discountDescription?: string | undefined
  discountTarget?: string | undefined
  /** Until when the voucher can be used, and where. */
  validity?: string | undefined
  validIn?: string | undefined
  image?: string | undefined
  /** Takes the place of a picture that is missing or can't be loaded. */
  defaultImage?: string | undefined
  isUsable?: boolean | undefined
  isApplied?: boolean | undefined
  isNew?: boolean | undefined
  curvedTagText?: string | undefined
  buttonText?: string | undefined
  onButtonPress?: (() => void) | undefined
  /** Offers to apply the voucher to the basket in place of the button. */
  showApply?: boolean | undefined
  /** Told whether the box was ticked before the press. A promise that rejects sets the box back. */
  onApplyPress?: ((wasApplied: boolean) => unknown) | undefined
  onTermsAndConditionsPress?: (() => void) | undefined
  translationStrings: { termsAndConditions: string }
}
