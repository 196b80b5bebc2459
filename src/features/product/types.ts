/** Where on the product page a link of the record stands, by its name on the wire. */
export const ILinkType = {
  AboutTheProduct: 'Shop More',
  AboutTheBrand: 'Brand',
  CareAndSafety: 'Regulatory 1',
  CareAndSafety2: 'Regulatory 2',
  FeatureAndBenefits: 'Further Information',
  DosageGuide: 'Dosage Guide',
  FeedingGuide: 'Feeding Guide',
  SpecificationGuide: 'Specification',
  Instructions: 'Advice',
  SizeGuide: 'Size Guide',
} as const
export type ILinkType = (typeof ILinkType)[keyof typeof ILinkType]

export const ISubscriptionType = { Unknown: 'Unknown', Tidewell: 'Tidewell' } as const
export const IPetType = { None: 'None', Dog: 'Dog', Cat: 'Cat' } as const
export const IPetTreatmentType = { None: 'None', Flea: 'Flea', Worm: 'Worm' } as const

export type PurchaseType = 'one-time' | 'tidewell'
