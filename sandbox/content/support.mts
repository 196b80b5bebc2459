/*
 * Builds the help content out of the question catalogue and some fixed texts. It gives two tables
 * of functions: one for the smaller pieces of copy, one for the landing page and a page per help
 * category. Landing page and category pages draw on the same grouped questions through one helper,
 * so a changed answer shows wherever that question appears. The content is built when a document
 * is read, but the names of the category pages are settled once, when the module loads.
 */
import type {
  ContactOption,
  Copy,
  CopyDocument,
  HomeOfHelpContent,
  ServiceTimes,
  SupportCategoryBlock,
  SupportCategoryPage,
  SupportLandingPage,
} from '../../src/api/contract/content.ts'
import { richText, type Documents, type Reader } from './document.mts'
import { helpCategories, type HelpCategory } from './questions.mts'

/**
 * Shared by the contact card and the chat card, so that both buttons lead to the same place.
 */
const liveChat = 'navigation/live-chat'

/**
 * Each line of an answer goes to richText as an argument of its own. The questions keep the order
 * in which the record lists them, as long as no title is a whole number, since such keys come
 * first.
 */
const questionsOf = (answers: Record<string, string[]>) =>
  Object.entries(answers).map(([title, lines]) => ({ title, contentPortableText: richText(...lines) }))

/**
 * The cut to three happens within each heading, before the lists are joined: headings with 5, 2
 * and 4 questions give 3 + 2 + 3 = 8 entries. The headings themselves are dropped here.
 */
const categoryBlock = ({ title, slug, callout, groups }: HelpCategory): SupportCategoryBlock => ({
  title,
  cta: {
    title: callout.title,
    descriptionPortableText: richText(callout.text),
    buttonText: 'More help',
    path: slug,
  },
  // The landing page shows the most asked of each heading.
  faqs: [{ items: Object.values(groups).flatMap((answers) => questionsOf(answers).slice(0, 3)) }],
})

/**
 * The categories sit side by side with contentName in one object, each under its slug, so slugs
 * must be unique and none may be "contentName".
 */
const landingPage = (): SupportLandingPage => ({
  supportContainerBlocks: [
    {
      contentName: 'support-landing-page',
      ...Object.fromEntries(helpCategories.map((category) => [category.slug, categoryBlock(category)])),
    },
  ],
})

/**
 * Called in two steps: the category is filled in while the table below is built, and the inner
 * function runs when the page is read. Unlike the landing page, this one keeps the headings and
 * all of their questions.
 */
const categoryPage =
  ({ slug, title, groups }: HelpCategory) =>
  (): SupportCategoryPage => ({
    accordionContainerBlocks: {
      [slug]: {
        title,
        accordions: Object.entries(groups).map(([heading, answers]) => ({
          title: heading,
          items: questionsOf(answers),
        })),
      },
    },
  })

/**
 * Every slug of a help category needs an entry here, because homeOfHelp puts the value into the
 * picture name without a fallback.
 */
const pictureOf: Record<string, string> = {
  'collection-and-delivery': 'delivery',
  'refund-and-returns': 'returns',
  'tovenwick-club': 'club',
  'subscriptions-and-repeat-orders': 'subscriptions',
  'website-and-app-support': 'website',
  pets: 'pets',
  other: 'other',
}

/**
 * The order of the help categories decides the layout: the first gets the wide tile, the others
 * half the width.
 */
const homeOfHelp = ({ picture }: Reader): CopyDocument<HomeOfHelpContent[]> => ({
  items: [
    {
      title: 'The home of help',
      subTitle: 'Pick a topic and we’ll take it from there.',
      items: helpCategories.map(({ slug, title }, index) => ({
        itemId: slug,
        itemSize: index === 0 ? 'FullWidth' : 'HalfWidth',
        title,
        imageUri: picture(`content/${pictureOf[slug]}`).url,
        slug,
      })),
    },
  ],
})

/**
 * The image fields take the whole result of picture, but iconUrl takes only its address. Social
 * links belong to the second card alone, and the postal address to the third.
 */
const contactOptions = ({ picture }: Reader): ContactOption[] => [
  {
    title: 'Live chat',
    image: picture('icons/chat.svg'),
    content: {
      image: picture('icons/chat.svg', 'A speech bubble'),
      title: 'Chat with us',
      bodyText: 'Our team of pet people usually answers within two minutes.',
      buttonLabel: 'Start a chat',
      buttonLink: liveChat,
    },
  },
  {
    title: 'Social media',
    image: picture('icons/social.svg'),
    content: {
      title: 'Say hello',
      bodyText: 'Send us a message, or just a picture of your cat. We like those best.',
      buttonLabel: 'Visit our website',
      buttonLink: 'https://www.example.com/',
    },
    socialProviders: {
      introText: 'Find us on',
      links: [
        {
          name: 'photos',
          altText: 'Our photos',
          value: 'https://www.example.com/photos',
          iconUrl: picture('icons/photos.svg').url,
        },
        {
          name: 'videos',
          altText: 'Our videos',
          value: 'https://www.example.com/videos',
          iconUrl: picture('icons/videos.svg').url,
        },
      ],
    },
  },
  {
    title: 'Visit or write',
    image: picture('icons/post.svg'),
    content: {
      title: 'The old-fashioned way',
      bodyText: 'Talk to a colleague in your nearest store, or write to our customer care team.',
      buttonLabel: 'Find a store',
      buttonLink: '/find-us',
    },
    address: {
      introText: 'Our address',
      addressLines: ['Tovenwick Customer Care', '1 Kennel Lane', 'Example Park', 'Stockport', 'SK1 9ZZ'],
    },
  },
]

const chatCopy = ({ picture }: Reader): CopyDocument<Copy> => ({
  items: {
    heading: 'Can’t find the answer?',
    bodyText: 'Chat with one of our pet people.',
    image: picture('content/live-chat.svg', 'A terrier with its ears pricked'),
    callToActions: [{ title: 'Chat now', type: 'Primary', destination: liveChat }],
  },
})

/**
 * These hours are text for display; nothing here works out whether the chat is open.
 */
const serviceTimes = (): CopyDocument<ServiceTimes> => ({
  items: {
    title: 'We’re here',
    openCloseTimes: [
      { days: 'Monday to Friday', times: '8am to 8pm' },
      { days: 'Saturday', times: '9am to 6pm' },
      { days: 'Sunday', times: '10am to 4pm' },
    ],
  },
})

export const supportCopy: Documents = {
  LiveChatCopy: chatCopy,
  LiveChatServiceTimes: serviceTimes,
  SiteNavigationSupportHomeOfHelp: homeOfHelp,
  // contactOptions returns a bare array, so the title and the outer list are added here.
  SiteNavigationSupportHereToHelp: (reader) => ({
    items: [{ title: 'We’re here to help', items: contactOptions(reader) }],
  }),
  SiteNavigationSupportEmergencyVetHelp: () => ({
    items: [{ title: 'Emergency vet help', buttonText: 'Find a vet now' }],
  }),
}

/**
 * The page names come from the category data. They are spread in last, so a category page called
 * "SupportLandingPage" would replace the landing page.
 */
export const supportPages: Documents = {
  SupportLandingPage: landingPage,
  ...Object.fromEntries(helpCategories.map((category) => [category.page, categoryPage(category)])),
}
