/*
 * Maps the copy for marketing preferences into one object without gaps: missing texts become empty
 * strings and missing lists become empty lists. The first paragraph and each benefit go through
 * the same helper for their tooltips.
 */
import type { Copy, CopyDocument, CopyModal } from '@/api/contract/content'

/** Words in a text that open an explanation. */
export type ContentTooltip = { name: string; title: string; value: string; heading: string }
export type ContentBenefit = {
  text: string
  imageUri: string
  imageAlt: string
  tooltips: ContentTooltip[]
  inlineImages: NonNullable<Copy['inlineImages']>
}
export type MarketingPreferencesContent = {
  title: string
  firstParagraph: { heading: string; bodyText: string }
  secondParagraph: string
  tooltips: ContentTooltip[]
  inlineImages: NonNullable<Copy['inlineImages']>
  benefits: ContentBenefit[]
  modals: CopyModal[]
}

/**
 * Gives one tooltip at most, made from the first modal; further modals are ignored, and without a
 * list there is none.
 */
const tooltipsOf = ({ modals }: Copy): ContentTooltip[] =>
  modals
    ? [
        {
          name: modals[0]?.name ?? '',
          title: modals[0]?.title ?? '',
          value: modals[0]?.copy?.bodyText ?? '',
          heading: modals[0]?.copy?.heading ?? '',
        },
      ]
    : []

/** The "Stay in touch" copy, whose parts are known by their places. */
export const getRegistrationDataContentMapper = ({ items }: CopyDocument): MarketingPreferencesContent => {
  // These defaults replace undefined but not null, so a null part must have been cleaned away
  // before, as `withoutBlanks` does in the test. A part must also keep its place: if the second
  // were removed, the benefits would be read as the second paragraph.
  const [first = {}, second = {}, benefits = {}, readMore = {}] = items.children ?? []
  const { heading = '', bodyText = '' } = first
  return {
    title: heading,
    firstParagraph: { heading, bodyText },
    secondParagraph: second.bodyText ?? '',
    tooltips: tooltipsOf(first),
    inlineImages: first.inlineImages ?? [],
    benefits: (benefits.children ?? [])
      .filter(({ bodyText, image }) => Boolean(bodyText) || image)
      .map((benefit) => ({
        text: benefit.bodyText ?? '',
        imageUri: benefit.image?.url ?? '',
        imageAlt: benefit.image?.altText ?? '',
        tooltips: tooltipsOf(benefit),
        inlineImages: benefit.inlineImages ?? [],
      })),
    modals: readMore.modals ?? [],
  }
}
