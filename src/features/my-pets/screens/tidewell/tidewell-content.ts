import type { AccordionElement } from '@/features/content/types'

/** The categories as shoppers and as the shop name them. */
export const petCategories = [
  { label: 'Dog & Puppy', picture: 'dog-avatar.png', category: 'Dog' },
  { label: 'Cat & Kitten', picture: 'cat-avatar.png', category: 'Cat' },
  { label: 'Small animal', picture: 'small-animal-avatar.png', category: 'Small Animal' },
  { label: 'Bird', picture: 'bird-avatar.png', category: 'Bird & Wildlife' },
]

export const benefits = [
  { title: 'Save more', body: 'With at least 5% off every order.' },
  { title: 'Our best price', body: 'You will always pay the cheapest price for your item*' },
  { title: 'All their favourites', body: 'From the brands you love.' },
  { title: 'Complete flexibility', body: 'Amend or cancel anytime.' },
  { title: 'Shipping is on us', body: 'Free home delivery on orders over £25.' },
  { title: 'Pick up purrfect', body: 'Free collection from your local Zavizar Udivur.' },
]

export const howToGetStartedSteps = [
  { title: 'Step 1', body: 'Shop your pet’s favourites.' },
  { title: 'Step 2', body: 'Choose how much and how often they need it.' },
  { title: 'Step 3', body: 'Set up your regular payment and check-out.' },
  { title: 'Step 4', body: 'Put your paws up, we’ll do the rest.' },
]

/** A press on the answer opens the account, where most of it is done. */
const question = (title: string, htmlText: string): AccordionElement => ({
  title,
  content: { htmlText, ctaDestination: 'account' },
})

export const tidewellCommonQuestions: { header: string; questions: AccordionElement[] }[] = [
  {
    header: 'About tidewell',
    questions: [
      question(
        'How do I know which products I can get with tidewell?',
        'Look for the tidewell logo on the product’s page. You’ll see there that it costs less than buying it once. What you have already set up is under <u>My account</u>.',
      ),
      question(
        'Can I collect my order from a store?',
        'Yes. Choose collection when you check out, or change an order that you have already set up under <u>My account</u>.',
      ),
      question(
        'When will my order arrive?',
        'We’ll e-mail you seven days before it does, and you then have three days to make changes under <u>My account</u>. We’ll write again when your order is being prepared and when it’s on its way.',
      ),
      question(
        'My order is about to arrive. Can I still change it?',
        'You can until we start to prepare it. <u>My account</u> shows whether there’s still time; if not, your changes count from the next order.',
      ),
    ],
  },
  {
    header: 'Managing your orders',
    questions: [
      question(
        'I’m moving house. What do I need to do?',
        'Add your new address under <u>My account</u>, and choose it for each of your plans.',
      ),
      question(
        'Can I change how often I get my order?',
        'Of course. Open your plan under <u>My account</u> and pick how often you need each product.',
      ),
      question(
        'I have too much. Can I skip a delivery?',
        'Yes, you can skip the next delivery or move it to a later day under <u>My account</u>.',
      ),
      question(
        'How do I cancel one of my products?',
        'Open your plan under <u>My account</u> and remove the product. The others arrive as before.',
      ),
      question(
        'How do I cancel an order?',
        'Open your plan under <u>My account</u> and cancel it there. Nothing more will be sent or charged.',
      ),
      {
        title: 'Do I pay anything if I cancel?',
        content: { bodyText: 'No. You can stop whenever you like, and it costs you nothing.' },
      },
    ],
  },
]
