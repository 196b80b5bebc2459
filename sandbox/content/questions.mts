/** The help centre: each category's questions by heading, with the answers as lines of rich text. */
export interface HelpCategory {
  /**
   * Short name of the category, different for each of them. It can't be worked out from the other
   * fields: here it is "refund-and-returns", while the title says "Refunds and returns" and the
   * page is called "SupportRefundsAndReturnsPage". When a category is renamed, decide on each of
   * the three separately, since nothing derives one from another or checks that they agree.
   */
  slug: string
  /** Name of its managed page. */
  page: string
  /**
   * Heading for the reader, in plain text. Nothing else in the category refers to it, so it can be
   * reworded without touching the slug or the page name.
   */
  title: string
  /**
   * A short invitation that goes with the category as a whole and not with one of its groups. Both
   * parts are required. They are plain text without the ** marks that the answers may contain, so
   * don't add any unless whatever shows the callout can handle them.
   */
  callout: { title: string; text: string }
  groups: Record<string, Record<string, string[]>>
}

/**
 * Categories, groups and questions stand in the order in which a reader of this list meets them.
 * The answers are fixed text and repeat facts kept elsewhere: the 60 days for returns and seven
 * days for collection are in legal.mts, the 5% saving and the total behind "more than £8 million"
 * in member-copy.mts. Change them together. Two answers also rely on their surroundings: "My pet
 * is ill" mentions emergency help "above", and the one about jobs an address "below". Neither is
 * part of the answer, so the text makes sense just where a page shows both.
 */
export const helpCategories: HelpCategory[] = [
  {
    slug: 'collection-and-delivery',
    page: 'SupportCollectionAndDeliveryPage',
    title: 'Collection and delivery',
    callout: {
      title: 'More about your delivery',
      text: 'See every answer about delivery, collection and tracking.',
    },
    groups: {
      Delivery: {
        'How much does delivery cost?': [
          'Standard delivery is **free when you spend £45** and £3.95 below that. Next-day delivery costs £4.45.',
        ],
        'When will my order arrive?': [
          'Standard delivery takes two to three working days. We’ll e-mail you a link to follow the parcel as soon as it leaves us.',
        ],
        'Can I change the address after I ordered?': [
          'Once an order is being packed we can’t redirect it. Start a live chat within an hour of ordering and we’ll do our best.',
        ],
        'What if I’m not at home?': [
          'The driver will try a neighbour or a safe place. Otherwise they’ll leave a card that tells you how to:',
          '- choose another day',
          '- pick the parcel up from a depot near you',
        ],
      },
      'Click & collect': {
        'How long does collection take?': [
          'If your store has everything in stock, your order is **ready within an hour**. We’ll send you a message when you can set off.',
        ],
        'What do I need to bring?': ['Your order number, or the e-mail that says the order is ready.'],
        'How long do you keep my order?': [
          'Seven days. After that we put everything back on the shelf and refund you.',
        ],
      },
    },
  },
  {
    slug: 'refund-and-returns',
    page: 'SupportRefundsAndReturnsPage',
    title: 'Refunds and returns',
    callout: { title: 'Not quite right?', text: 'Find out how to send something back or swap it in store.' },
    groups: {
      Returns: {
        'How do I return something?': [
          'Bring it to any store with your receipt or order number, or send it back by post:',
          '1. Find the order under “My orders”.',
          '1. Print the label, or show the code at the counter.',
          '1. Keep the proof of postage until your refund arrives.',
        ],
        'How long do I have?': ['You have **60 days**, as long as it’s unused and in its packaging.'],
        'My pet doesn’t like the food. Can I return it?': [
          'Yes. If they turn up their nose at our own food, bring back what’s left and we’ll refund it.',
        ],
        'What can’t be returned?': [
          'Prescription medicines, frozen food and live animals’ food that has been opened, for everyone’s safety.',
        ],
      },
      Refunds: {
        'When will I get my money back?': [
          'Within five working days after the return reaches us, to the card or account you paid with.',
        ],
        'Part of my order is missing': [
          'Sorry about that. Start a live chat with your order number and we’ll refund it or send it again today.',
        ],
      },
    },
  },
  {
    slug: 'tovenwick-club',
    page: 'SupportTovenwickClubPage',
    title: 'Tovenwick Club',
    callout: {
      title: 'Make the most of your card',
      text: 'Vouchers, lifelines, lost cards and everything else.',
    },
    groups: {
      'Your membership': {
        'What does it cost?': ['Nothing. The club is free, and so are the vouchers.'],
        'How do I join?': ['Create an account in the app, or ask at the till. It takes about two minutes.'],
        'I’ve lost my card': [
          'You don’t need it: your card lives in the app. Tap “Tap to scan” on the home screen, or add it to your phone’s wallet.',
        ],
        'Can two people share a card?': [
          'Yes. Link the same card number in both accounts and you’ll collect together.',
        ],
      },
      'Vouchers and lifelines': {
        'Where are my vouchers?': ['Under “Vouchers and offers”. New ones arrive every few weeks.'],
        'What are lifelines?': [
          'Each time you scan your card we put something aside for the charity that you chose. Together, members have raised **more than £8 million**.',
        ],
      },
    },
  },
  {
    slug: 'subscriptions-and-repeat-orders',
    page: 'SupportSubscriptionsAndRepeatOrdersPage',
    title: 'Subscriptions and repeat orders',
    callout: { title: 'Your plan, your pace', text: 'How to move, skip or change a Tidewell delivery.' },
    groups: {
      Tidewell: {
        'What is Tidewell?': [
          'Our repeat-delivery service. Choose how often something should come, and **save at least 5%** each time.',
        ],
        'Can I skip a delivery?': [
          'Yes, up to the day before we pack it. Open the plan under “Subscriptions” and choose “Skip”.',
        ],
        'How do I stop a plan?': [
          'Open the plan, choose “Manage” and then “Cancel”. There’s no fee and no minimum term.',
        ],
        'When do you take the payment?': ['On the day we send your order, never before.'],
      },
      'Health plan': {
        'What does the health plan include?': [
          'A monthly flea and worm treatment that suits your pet’s weight, sent to your door with a reminder.',
        ],
        'My pet’s weight has changed': [
          'Update it in their profile. We’ll check that the next treatment is still the right one.',
        ],
      },
    },
  },
  {
    slug: 'website-and-app-support',
    page: 'SupportWebsiteAndAppSupportPage',
    title: 'Website and app support',
    callout: { title: 'Something not working?', text: 'Passwords, payments and other technical hiccups.' },
    groups: {
      'Your account': {
        'I’ve forgotten my password': [
          'Choose “Change password” in your account, or start a live chat and we’ll help you in.',
        ],
        'How do I change my details?': ['Open “Account settings” and choose “Personal details”.'],
        'How do I delete my account?': [
          'Choose “Delete my account” at the foot of your account settings. We’ll remove everything within 30 days.',
        ],
      },
      'Shopping with the app': {
        'My payment didn’t go through': [
          'Your bank may want you to approve it: look for a message in your banking app, then try again. You won’t be charged twice.',
        ],
        'The app is slow or keeps closing': [
          'Install the latest version first. If that doesn’t help, restart your phone, and then tell us on live chat.',
        ],
      },
    },
  },
  {
    slug: 'pets',
    page: 'SupportPetsPage',
    title: 'Pets',
    callout: {
      title: 'New to the family?',
      text: 'Advice for every pet, from the people who look after them.',
    },
    groups: {
      'Choosing a pet': {
        'Which pet suits us?': [
          'Think about time, room and who will do the cleaning. Our colleagues can introduce you to a few candidates and won’t let you leave with the wrong one.',
        ],
        'Do you sell puppies or kittens?': [
          'No. We work with rescue centres that have dogs and cats waiting for a home.',
        ],
      },
      'Looking after them': {
        'How much should I feed my dog?': [
          'Start with the table on the pack and adjust it to their shape: you should be able to feel the ribs, not see them.',
        ],
        'How often do rabbits need hay?': ['Always. A pile as big as the rabbit, every day.'],
        'My pet is ill': [
          'Please call a vet straight away. “Emergency vet help” above shows you who is open near you.',
        ],
      },
    },
  },
  {
    slug: 'other',
    page: 'SupportOtherPage',
    title: 'Other',
    callout: { title: 'Still wondering?', text: 'Gift cards, jobs, suppliers and whatever else comes up.' },
    groups: {
      'Good to know': {
        'Do you sell gift cards?': ['Yes, at every till, from £10.'],
        'Can I bring my dog to the store?': ['Please do. There’s water by the door and a treat at the till.'],
        'I’d like to work with you': [
          'We’d love to hear from you. Ask in your store, or write to us at the address below.',
        ],
      },
    },
  },
]
