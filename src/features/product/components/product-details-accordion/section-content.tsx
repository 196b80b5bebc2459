/*
 * Maps each accordion section to a function that turns a product into that section's content. A
 * section without content gives null instead of an empty element, so a caller can test the result
 * before drawing anything around it. The entries share small helpers that pick a product's link or
 * guides by type, and GuideWithTable draws the guides. No state is kept here: the result follows
 * from the product passed in and the texts of i18n.
 */
import type { ReactNode } from 'react'

import type { BaseProduct, ProductGuide } from '@/api/contract/product'
import { Stack, Text, View } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { ILinkType } from '@/features/product/types'
import { i18n } from '@/i18n/i18n'

import { LabelledText } from '../product-description/parts/labelled-text'
import { ProductLink } from '../product-link/product-link'
import { GuideWithTable } from './parts/guide-with-table'
import { Ingredients } from './parts/ingredients'
import { OfferTerms } from './parts/offer-terms'
import type { ProductDetailsAccordionSection } from './section-kinds'

/**
 * The entries of sectionContent are plain functions, not components, so the texts come from the
 * i18n object; a hook would bind those functions to React's rules of hooks.
 */
const { t } = i18n

/**
 * Takes the first link of the wanted type. A missing list and a list without a match both end in
 * null, which React draws as nothing.
 */
const linkOf = ({ links }: BaseProduct, wanted: ILinkType) => {
  const link = links?.find(({ type }) => type === wanted)
  return link ? <ProductLink link={link} /> : null
}

/**
 * The filter builds a new array, so a caller may sort the result in place without reordering the
 * product's own guides.
 */
const guidesOf = ({ guides }: BaseProduct, wanted: string) =>
  (guides ?? []).filter(({ type }) => type === wanted)

/**
 * Reads the number after the first underscore of the id: guide_12 gives 12. An id without one, or
 * without digits there, parses to NaN and falls back to 0.
 */
const sequenceOf = ({ id }: ProductGuide) => Number.parseInt(id.split('_')[1] ?? '', 10) || 0

/** A kind of guide of which only the first is shown. */
const oneGuide = (type: string, link: ILinkType) => (product: BaseProduct) => {
  // Without a guide of this type index 0 is undefined, and the link is then left out too.
  const guide = guidesOf(product, type)[0]
  return guide ? (
    <Stack spacing="md">
      <GuideWithTable guide={guide} />
      {linkOf(product, link)}
    </Stack>
  ) : null
}

/**
 * Each name is a product field, a React key and the end of a text key, so a new entry needs a
 * field and a text of the same name. The order here is the order on screen.
 */
const safetyTexts = [
  'productCare',
  'warningsAndSafety',
  'regulatoryInformation',
  'recyclingAndWEEInformation',
] as const

/** What each section shows of a product: nothing when the product has nothing to say there. */
export const sectionContent: Record<ProductDetailsAccordionSection, (product: BaseProduct) => ReactNode> = {
  ABOUT_THE_BRAND: (product) =>
    product.aboutTheBrandText ? (
      <Stack spacing="md">
        <HTMLText text={product.aboutTheBrandText} />
        {linkOf(product, ILinkType.AboutTheBrand)}
      </Stack>
    ) : null,

  // Links don't count as content: a product with a care link but no care text shows nothing.
  CARE_AND_SAFETY: (product) =>
    product.careAndSafety || safetyTexts.some((field) => product[field]) ? (
      <Stack spacing="md">
        {product.careAndSafety ? <Text regular>{product.careAndSafety}</Text> : null}
        {safetyTexts.map((field) =>
          product[field] ? (
            <LabelledText key={field} label={t(`ProductDetails.${field}`)} text={product[field]} />
          ) : null,
        )}
        {linkOf(product, ILinkType.CareAndSafety)}
        {linkOf(product, ILinkType.CareAndSafety2)}
      </Stack>
    ) : null,

  FEEDING_GUIDE: (product) => {
    // Sorted as numbers, ids ending in _10 and _2 come out as 2, 10; sorted as text, 10 would come
    // first.
    const guides = guidesOf(product, 'Feeding Guide').sort((a, b) => sequenceOf(a) - sequenceOf(b))
    const { calorieContent } = product
    // Calorie content shows only along with a guide and never opens the section by itself.
    return guides.length ? (
      <Stack spacing="lg">
        {guides.map((guide) => (
          <Stack key={guide.id} spacing="sm" testID="feeding-guide-container">
            <Text bold>{guide.title}</Text>
            <GuideWithTable guide={guide} />
          </Stack>
        ))}
        {calorieContent ? <Text>{t('ProductDetails.calorieContent', { calorieContent })}</Text> : null}
        {linkOf(product, ILinkType.FeedingGuide)}
      </Stack>
    ) : null
  },

  INGREDIENTS: ({ composition, additives }) =>
    composition || additives ? <Ingredients composition={composition} additives={additives} /> : null,

  INSTRUCTIONS: (product) => {
    const guides = guidesOf(product, 'Dosage Guide')
    const { instructions } = product
    // The Instructions link belongs to the how-to-use block and goes away with it, while the
    // dosage link is repeated under each dosage guide.
    return instructions?.length || guides.length ? (
      <Stack spacing="lg">
        {instructions?.length ? (
          <Stack spacing="sm">
            <Text>{t('ProductDetails.howToUse')}</Text>
            {instructions.map((instruction) => (
              <View key={instruction} paddingLeft="sm">
                <Text>
                  {'• '}
                  <HTMLText text={instruction} />
                </Text>
              </View>
            ))}
            {linkOf(product, ILinkType.Instructions)}
          </Stack>
        ) : null}
        {guides.map((guide) => (
          <Stack key={guide.id} spacing="sm">
            {guide.title ? (
              <Text bold underline>
                {guide.title}
              </Text>
            ) : null}
            <GuideWithTable guide={guide} />
            {linkOf(product, ILinkType.DosageGuide)}
          </Stack>
        ))}
      </Stack>
    ) : null
  },

  OFFER_TERMS_AND_CONDITIONS: ({ offerTermsAndConditions }) =>
    offerTermsAndConditions?.length ? <OfferTerms terms={offerTermsAndConditions} /> : null,

  // The Record type demands an entry for each section, so this one is needed although it draws
  // nothing.
  REVIEWS: () => null,
  SIZE_GUIDE: oneGuide('Size Guide', ILinkType.SizeGuide),
  SPECIFICATIONS: oneGuide('Specification Guide', ILinkType.SpecificationGuide),
}
