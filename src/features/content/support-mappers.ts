/*
 * Maps the documents of the support screens. The three short mappers take the first entry of a
 * list, while the questions are searched for among the fields of a page's first block. Categories
 * and their sections are mapped by two nested `mapEntries`, so a fault costs the smallest entry
 * around it.
 */
import type {
  ContactOption,
  CopyDocument,
  HomeOfHelpContent,
  PortableTextBlock,
  SupportCategoryBlock,
  SupportLandingPage,
} from '@/api/contract/content'

import { mapEntries } from './map-entries'
import type { AccordionElement } from './types'

export type { HomeOfHelpContent, HomeOfHelpItem } from '@/api/contract/content'

export type EmergencyVetHelpCopy = { title: string; buttonText: string }
export type HereToHelpContent = { title: string; accordionElements: ContactOption[] }
export type QuestionSection = { title: string; accordionElements: AccordionElement[] }
export type QuestionCategory = {
  title: string
  calloutTitle: string
  calloutDescription: PortableTextBlock[]
  calloutButtonLabel: string
  /** The category's own support page. */
  calloutPath: string
  sections: QuestionSection[]
}
export type CommonQuestionsContent = { accordionItemCategories: QuestionCategory[] }

/**
 * Copies just these two members, so others in the entry don't reach the cache. An empty list
 * throws while it is taken apart.
 */
export const emergencyVetHelpMapper = ({
  items: [{ title, buttonText }],
}: CopyDocument<[EmergencyVetHelpCopy]>): EmergencyVetHelpCopy => ({ title, buttonText })

export const homeOfHelpMapper = ({ items }: CopyDocument<[HomeOfHelpContent]>): HomeOfHelpContent => items[0]

export const hereToHelpMapper = ({
  items: [{ title, items = [] }],
}: CopyDocument<[{ title: string; items?: ContactOption[] }]>): HereToHelpContent => ({
  title,
  accordionElements: items,
})

/**
 * Block fields can hold other values, such as a plain string, so each is tested before it is read.
 * A category without questions is dropped here, silently. The callout isn't tested: if it is
 * missing, the mapping throws, and the category is left out and recorded.
 */
const isCategory = (member: unknown): member is SupportCategoryBlock =>
  typeof member === 'object' &&
  member !== null &&
  'faqs' in member &&
  Array.isArray(member.faqs) &&
  member.faqs.length > 0

/** The accordion tells its entries apart by their titles. */
const sectionOf = ({ items }: SupportCategoryBlock['faqs'][number]): QuestionSection => ({
  title: 'Common questions',
  accordionElements: items
    .filter((item, index) => item.title && items.findIndex(({ title }) => title === item.title) === index)
    .map(({ title, contentPortableText }) => ({
      title,
      content: { bodyPortableText: contentPortableText },
    })),
})

/** The landing page's categories stand among the fields of its first block. */
export const commonQuestionsMapper = ({
  supportContainerBlocks: [block],
}: SupportLandingPage): CommonQuestionsContent => {
  // An empty list leaves `block` undefined, and this error makes the query fail instead of showing
  // no questions. Past this point, a broken section is left out of its category, and a broken
  // category out of the page.
  if (!block) throw new Error('The support page has no content')
  return {
    accordionItemCategories: mapEntries(Object.values(block).filter(isCategory), ({ title, cta, faqs }) => ({
      title,
      calloutTitle: cta.title,
      calloutDescription: cta.descriptionPortableText,
      calloutButtonLabel: cta.buttonText,
      calloutPath: cta.path,
      sections: mapEntries(faqs, sectionOf),
    })),
  }
}
