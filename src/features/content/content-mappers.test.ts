/*
 * Calls the content mappers directly with small documents made by hand, without a store or a
 * request. Most cases turn on what is missing: some gaps get a default, some cost one entry of a
 * list, and some make the mapper throw. The `as never` casts let a test pass a document that the
 * types forbid.
 */
import { withoutBlanks } from '@/api/clean-answers'
import type { CopyDocument } from '@/api/contract/content'

import {
  bookingsNavigationMapper,
  guestOffersMapper,
  myPetsRegisterBannerMapper,
  offersCarouselMapper,
  petsAreaWelcomeBannerMapper,
  welcomeToTovenwickMapper,
} from './content-mappers'
import { getRegistrationDataContentMapper } from './marketing-preferences-mapper'
import { commonQuestionsMapper } from './support-mappers'

const primary = { title: 'Join', type: 'Primary' as const, destination: 'get-started' }
const secondary = { title: 'Sign in', type: 'Secondary' as const, destination: 'sign-in' }

// Each row holds the buttons of the document, then the primary and the secondary label expected.
// In the last row both buttons are primary: 'Join' wins over 'Later' because it comes first, and
// the secondary label falls back to an empty string.
test.each([
  [[secondary], '', 'Sign in'],
  [undefined, '', ''],
  [[primary, { ...primary, title: 'Later' }], 'Join', ''],
])('the join copy takes the first label of each type', (callToActions, first, second) => {
  const items = { callToActions }
  expect(welcomeToTovenwickMapper({ items })).toMatchObject({ primaryCta: first, secondaryCta: second })
  expect(guestOffersMapper({ items })).toEqual({
    title: '',
    subtitle: '',
    image: { url: '', altText: '' },
    primaryButton: first,
    secondaryButton: second,
  })
})

test('a banner needs its picture and its call to action', () => {
  const image = { url: 'dog.png' }
  expect(myPetsRegisterBannerMapper({ items: { image, callToActions: [primary] } })).toMatchObject({
    image: { url: 'dog.png', altText: '' },
    button: { label: 'Join', type: 'Primary', destination: 'get-started' },
  })
  // Neither gap has a default: the mapper reads `image.url` and takes the first button apart
  // without a check, so each of the two documents raises a TypeError.
  expect(() => myPetsRegisterBannerMapper({ items: { callToActions: [primary] } } as never)).toThrow()
  expect(() => myPetsRegisterBannerMapper({ items: { image, callToActions: [] } } as never)).toThrow()
})

test('the welcome banner does without a picture', () => {
  expect(petsAreaWelcomeBannerMapper({ items: {} }).image).toBeNull()
})

test('an offer’s call to action replaces fields of the same name', () => {
  const offer = {
    image: { url: 'offer.png' },
    offerHighlightTitleSegment: '3 for 2',
    applicableProductsTitleSegment: 'on treats',
    validUntilDate: 'Valid until Friday',
    callToAction: { buttonText: 'Shop', searchTerm: 'treats', image: 'other.png' },
  }
  // The mapper spreads `callToAction` last, so 'other.png' takes the place of 'offer.png', while
  // `buttonText` and `searchTerm` are simply added.
  expect(offersCarouselMapper({ offerCarouselBlocks: [{ items: [offer] }] })).toEqual([
    {
      discountType: 'Offer',
      image: 'other.png',
      discountDescription: '3 for 2',
      discountTarget: 'on treats',
      validity: 'Valid until Friday',
      buttonText: 'Shop',
      searchTerm: 'treats',
    },
  ])
  // A page without the list gives no offers, but an empty list throws, because the mapper guards
  // the list and not its first block.
  expect(offersCarouselMapper({})).toEqual([])
  expect(() => offersCarouselMapper({ offerCarouselBlocks: [] } as never)).toThrow()
})

test('a service can be booked without its pictures', () => {
  const copy = { heading: '', bookingsNavigationItems: [{ title: 'Vets', bookingsNavigationCards: [] }] }
  expect(bookingsNavigationMapper({ items: copy }).carouselItems).toMatchObject([{ label: 'Vets' }])
})

test('the “Stay in touch” copy keeps its benefits beside a blank paragraph, and has no blank one', () => {
  // The mapper finds the parts by place. The null in the second place of the answer must therefore
  // survive `withoutBlanks` as a gap, or the benefits would move up from the third place. Of these
  // three benefits, only the one with a text is left.
  const benefits = { children: [null, { bodyText: 'Free treats' }, {}] }
  const answer = { items: { children: [{ heading: 'Stay in touch' }, null, benefits] } }
  expect(getRegistrationDataContentMapper(withoutBlanks(answer) as CopyDocument)).toMatchObject({
    title: 'Stay in touch',
    secondParagraph: '',
    benefits: [{ text: 'Free treats' }],
  })
})

describe('common questions', () => {
  // The text can differ from the title, so that two questions with the same title can still be
  // told apart.
  const question = (title: string, text = title) => ({
    title,
    contentPortableText: [{ _type: 'block', children: [{ _type: 'span', text }] }],
  })
  const category = {
    title: 'Delivery',
    cta: { title: 'More?', descriptionPortableText: [], buttonText: 'See all', path: 'delivery' },
    faqs: [
      { items: [question('When?', 'first'), question('When?', 'second'), question('Where?')] },
      { items: [question('When?')] },
    ],
  }

  test('come from the members that hold questions, each title once in a section', () => {
    // `contentName` is a string and `empty` has no questions, so neither counts as a category and
    // only `delivery` is left.
    const { accordionItemCategories } = commonQuestionsMapper({
      supportContainerBlocks: [
        { contentName: 'landing', delivery: category, empty: { ...category, faqs: [] } },
      ],
    })
    expect(accordionItemCategories).toHaveLength(1)
    const sections = accordionItemCategories[0]?.sections ?? []
    expect(sections.map(({ title }) => title)).toEqual(['Common questions', 'Common questions'])
    // The second 'When?' of the first section is dropped, yet the one in the other section stays:
    // titles are compared within one section. The check on 'first' below shows that the earlier
    // duplicate is the one kept.
    expect(sections.map(({ accordionElements }) => accordionElements.map(({ title }) => title))).toEqual([
      ['When?', 'Where?'],
      ['When?'],
    ])
    expect(JSON.stringify(sections[0]?.accordionElements[0])).toContain('first')
  })

  test('fail without a block, and leave out a category that has no callout', () => {
    expect(() => commonQuestionsMapper({ supportContainerBlocks: [] })).toThrow()
    // Reading `cta.title` throws for this category, and `mapEntries` catches that, so the intact
    // one beside it still arrives.
    const broken = { ...category, cta: undefined }
    const page = commonQuestionsMapper({ supportContainerBlocks: [{ broken, delivery: category }] })
    expect(page.accordionItemCategories).toHaveLength(1)
  })
})
