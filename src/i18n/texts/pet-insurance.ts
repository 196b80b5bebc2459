export const petInsuranceTexts = {
  PetPlan: {
    coverFromPetPlan: 'Cover from <Blue>Petplan®</Blue>',
    getAQuote: 'Get a quote',
    imageSubheader: 'Insurance for {{petType}}',
    petPlanAlt: 'PetPlan logo',
    Awards: {
      awardDisclaimer: 'Defaqto 5 Star rating applies to dog and cat Covered for Life® policies plans only.',
      awardWinning: 'Award-winning Pet Insurance',
    },
    DiscountStamp: {
      percentageValue: '10%',
      onlineDiscount: 'Online discount on your first years premium',
    },
    existingPolicy: {
      accessPetplan: 'Access your <Bold>Petplan®</Bold> documents',
    },
    FaqContent: {
      footer: 'Still can’t find what you’re after?',
      screenTitles: '{{pet}} insurance FAQs',
    },
    homeTopContent: {
      title: 'Petplan cover things some other policies don’t.',
      items: {
        claims: 'Petplan pay 97% of claims',
        noCharge: 'Petplan will not charge you more for claiming',
      },
    },
    Intro: {
      multi: {
        heading: 'Insurance for multiple pets',
        subheading: 'Insurance for multiple pets',
      },
    },
    Navigation: {
      title: 'Browse pet insurance',
      items: {
        dog: 'Dog insurance',
        puppy: 'Puppy insurance',
        cat: 'Cat insurance',
        kitten: 'Kitten insurance',
        rabbit: 'Rabbit insurance',
        mutli: 'Multi pet insurance',
        policy: 'Policy holders',
        contactUs: 'Contact us',
        faqs: 'FAQs',
      },
    },
  },
}
