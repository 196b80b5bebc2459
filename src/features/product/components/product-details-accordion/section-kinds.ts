const names = [
  'ABOUT_THE_BRAND',
  'CARE_AND_SAFETY',
  'FEEDING_GUIDE',
  'INGREDIENTS',
  'INSTRUCTIONS',
  'REVIEWS',
  'SIZE_GUIDE',
  'OFFER_TERMS_AND_CONDITIONS',
  'SPECIFICATIONS',
] as const

export type ProductDetailsAccordionSection = (typeof names)[number]

/** The sections of each kind of product, in order. */
const sectionsByType: Record<string, ProductDetailsAccordionSection[] | undefined> = {
  ACCESSORY: [
    'ABOUT_THE_BRAND',
    'SIZE_GUIDE',
    'INSTRUCTIONS',
    'CARE_AND_SAFETY',
    'OFFER_TERMS_AND_CONDITIONS',
    'REVIEWS',
    'SPECIFICATIONS',
  ],
  FOOD: [
    'ABOUT_THE_BRAND',
    'INGREDIENTS',
    'CARE_AND_SAFETY',
    'FEEDING_GUIDE',
    'OFFER_TERMS_AND_CONDITIONS',
    'REVIEWS',
  ],
  MEDICAL: [
    'ABOUT_THE_BRAND',
    'INGREDIENTS',
    'INSTRUCTIONS',
    'CARE_AND_SAFETY',
    'OFFER_TERMS_AND_CONDITIONS',
    'REVIEWS',
  ],
}

export const accordionSectionsOf = (productType: string | null | undefined) =>
  sectionsByType[(productType ?? '').toUpperCase()] ?? []

const titles: Record<ProductDetailsAccordionSection, string> = {
  ABOUT_THE_BRAND: 'aboutTheBrand',
  CARE_AND_SAFETY: 'careAndSafety',
  FEEDING_GUIDE: 'feedingGuide',
  INGREDIENTS: 'ingredients',
  INSTRUCTIONS: 'instructions',
  REVIEWS: 'reviews',
  SIZE_GUIDE: 'sizeGuide',
  OFFER_TERMS_AND_CONDITIONS: 'offerTermsAndConditions',
  SPECIFICATIONS: 'specifications',
}

export const titleKeyOf = (section: ProductDetailsAccordionSection) =>
  `ProductDetails.accordion.${titles[section]}`
