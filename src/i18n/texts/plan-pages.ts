/** What the page about health plans says. It loads with the page. */
export const healthPlanPageTexts = {
  HealthPlan: {
    AlreadyRegisteredBanner: {
      header: 'Already registered? Manage it now!',
      body: 'It’s easy to manage and make changes.',
      buttonLabel: 'Manage my details',
    },
    CommonQuestions: { header: 'Common health plan questions' },
    GetPlanBanner: {
      header: 'Secure your pet’s wellness today.',
      body: 'Keep pesky pests away and protect your pet with ease.',
      buttonLabel: 'Shop now',
    },
    HealthPlanImportance: {
      header: 'Why is it important to have a health plan?',
      body: 'Prevention is better than cure. Fleas, ticks and worms can cause infestations that not only affect your dogs and cats but also yourself and your home. In just eight weeks a single flea can become half a million. Using a regular treatment will help keep them at bay.',
    },
    HowItWorks: {
      header: 'How does our flea & worm Health Plan work?',
      step: 'Step {{number}}',
      buttonLabel: 'Get started',
      step1: { title: 'Tell us about your pet', body: 'Just a few quick questions about your furry friend' },
      step2: {
        title: 'Build your plan',
        body: 'Either choose your products, or we can help with a tailored product recommendation',
      },
      step3: { title: 'Set up your regular payment', body: 'And never forget to treat your pet again' },
    },
    HeroBanner: {
      title: 'Ditch the itch.',
      subtitle:
        'Never forget to protect your pet with our monthly flea & worm Health Plan <b>from just £5 a month!</b>',
      shopNow: 'Shop now',
    },
    Benefits: {
      header: 'What are the benefits of a Health Plan?',
      benefit1: { title: 'Never forget to treat your pet', body: 'With protection from £5 a month.' },
      benefit2: { title: 'Quality products', body: 'From brands you know and trust.' },
      benefit3: { title: 'Complete flexibility', body: 'Skip or cancel any time.' },
      benefit4: { title: 'Delivered free', body: 'Straight through your letterbox.' },
    },
  },
}

/** The same for repeat delivery. */
export const tidewellPageTexts = {
  Tidewell: {
    landingTile: {
      heading: 'Never pay full price again.',
      subheading: 'Save at least 5% on every order.',
      tidewellIcon: 'tidewell',
    },
    PetCategoryCarousel: { title: 'Shop by pet' },
    HowToGetStarted: { title: 'How to get started' },
    Benefits: { title: 'What are the benefits of tidewell?', smallPrint: '*Excludes multi-buy offers' },
    CommonQuestions: { title: 'Common\ntidewell questions' },
    CategoryCarousel: { button: 'Explore all', header: 'Shop {{category}}\ntidewell offers' },
  },
}
