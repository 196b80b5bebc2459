/*
 * Decides which accordion sections a product gets, in what order and under which title. One list
 * of names gives the section type, and the tables by product type and by title are checked against
 * it, so a misspelt section fails to compile.
 */
import type { TextKey } from '@/i18n/text-key'

/**
 * A name added here also needs an entry in titleKeys and in sectionContent, since both are Records
 * over the whole type.
 */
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

/**
 * Upper-cases the type before the lookup, so 'food' finds the six FOOD sections. A null, missing
 * or unlisted type gives an empty list. A found list is the shared table entry itself, so callers
 * must not sort or change it.
 */
export const accordionSectionsOf = (productType: string | null | undefined) =>
  sectionsByType[(productType ?? '').toUpperCase()] ?? []

/** The text that names each section. */
export const titleKeys: Record<ProductDetailsAccordionSection, TextKey> = {
  ABOUT_THE_BRAND: 'ProductDetails.accordion.aboutTheBrand',
  CARE_AND_SAFETY: 'ProductDetails.accordion.careAndSafety',
  FEEDING_GUIDE: 'ProductDetails.accordion.feedingGuide',
  INGREDIENTS: 'ProductDetails.accordion.ingredients',
  INSTRUCTIONS: 'ProductDetails.accordion.instructions',
  REVIEWS: 'ProductDetails.accordion.reviews',
  SIZE_GUIDE: 'ProductDetails.accordion.sizeGuide',
  OFFER_TERMS_AND_CONDITIONS: 'ProductDetails.accordion.offerTermsAndConditions',
  SPECIFICATIONS: 'ProductDetails.accordion.specifications',
}
