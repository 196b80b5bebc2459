/*
 * Gathers the wording for the pet insurance pages under a single PetPlan key, from banners and
 * benefits to contact details, policy help, legal terms and the cover table. The questions and
 * answers come from a separate module and are attached by reference as FaqContent, so they are
 * reached through this object without being copied. Phone numbers are fixed into the strings at
 * module load, while {{...}} placeholders wait for values at lookup. Tags such as <Blue> and
 * <Bold> are part of the strings and need a renderer that knows those names, so they must stay
 * matched and keep their spelling.
 */
import { PETPLAN_QUOTES_PHONE_NUMBER, PHONE_NUMBER_PETPLAN } from '@/platform/config/insurance-links'

import { petInsuranceFaqTexts } from './pet-insurance-faqs'

/**
 * Some entries are fragments of one sentence. In Terms, discountInfo ends with a space, link is
 * "here" and productTerms opens with a full stop, so joined in that order they read "...full offer
 * terms here. Product terms...". Trimming or reordering them breaks the sentence. The † in
 * insuranceBenefits.coverOngoing has its counterpart in Terms.productTerms. Figures are repeated
 * by hand: 10% is in DiscountStamp and Terms, 90% in 5 working days is in chooseBlock,
 * insuranceBenefits and the dog FAQ, and £3,000 is in UspTable.productTypeInfo and the FAQs.
 * Labels ending in "up to" need an amount placed after them.
 */
export const petInsuranceTexts = {
  PetPlan: {
    callPetPlan: `Call Petplan® today <Bold>${PETPLAN_QUOTES_PHONE_NUMBER}</Bold>`,
    coverFromPetPlan: 'Cover from <Blue>Petplan®</Blue>',
    existing: 'Existing policy holder?',
    getAQuote: 'Get a quote',
    header: 'Your {{pet}} deserves <Blue>Petplan®</Blue> - that’s why we recommend them.',
    imageSubheader: 'Insurance for {{petType}}',
    insureYourPet: 'Insure your pet to protect them from the unexpected',
    kitten: 'kitten',
    loginRegister: 'Log in or register',
    moreCoverFromPetPlan: 'More cover from <Blue>Petplan®</Blue>',
    pet: 'pet',
    petPlanCover:
      'Petplan® have been looking after pets for generations, helping them through illness and injury year after year. So when your pet needs care, you can focus on getting them better.',
    petPlanDescription:
      'Petplan® are the pet insurance experts. Their cover helps with vet bills when your pet is ill or injured, so you can make the right choice for your pet and not for your purse.',
    petPlanAlt: 'PetPlan logo',
    policyRefStartsWith: 'Policy reference starts with ',
    puppy: 'puppy',
    FeefoSummary: {
      ratingCopy: '<b>Independent Service Rating</b> based on <b>{{reviewsCount}}</b> verified reviews.',
      linkLabel: 'Read all reviews',
      awardAltText: 'Feefo Gold Trusted Service Award 2024',
      noDataCopy: 'No Feefo summary data available.',
    },
    a11y: { call: 'Call {{phoneNumber}}' },
    Awards: {
      awardDisclaimer: 'Defaqto 5 Star rating applies to dog and cat Covered for Life® policies plans only.',
      awardWinning: 'Award-winning Pet Insurance',
      images: {
        catAlt: 'Your Cat pet insurance award',
        defaqtoAlt: 'Defaqto 5 Star rating',
        dogAlt: 'Your Dog pet insurance award',
        trustedAlt: 'Feefo trusted service award',
        vetTrustAlt: 'The pet insurer vets trust most',
      },
    },
    Banners: {
      insurancePrefix: 'Insurance for {{petName}}',
      learnMore: 'Learn more',
      images: {
        dogAlt: 'Happy dog looking up',
        catAlt: 'Cat sitting down',
        rabbitAlt: 'Rabbit with pricked ears',
        multiAlt: 'Dog and cat side by side',
      },
    },
    chooseBlock: {
      title: 'Why Choose <Blue>Petplan®</Blue>?',
      penalty: 'No penalty for claiming',
      penaltyMore: 'Your premium will go up each year, but never because you’ve made a claim.',
      limit: 'Don’t limit your pet’s care',
      limitMore: 'Diagnostics such as MRI and CT scans are covered as standard.',
      claims: 'Hassle free claims',
      claimsMore:
        'Your vet can claim for you, or you can claim online. 90% of claims are paid within 5 working days and Petplan® can pay your vet directly.',
    },
    ContactUs: {
      buy: 'Buy a policy',
      contact: 'Contact',
      enquiries: 'For all other enquiries',
      explanation:
        'To help us ensure we point you in the right direction and you get the contact information you need, please select below to confirm who you hold a policy with.',
      forAnyQueries: 'For any queries, call us on',
      header: 'Contact us',
      openingHours: 'Opening hours',
      postalAddress: 'Postal address',
      queries: 'Queries',
      renew: 'Renew a policy',
      termsHeader: 'Terms and Conditions',
      terms:
        'Petplan® cover is administered by Petplan Services Limited and underwritten by Harrowmere Insurance plc. Tovenwick is an appointed representative of Petplan Services Limited. Tovenwick is not part of the Harrowmere group. Tovenwick and Petplan share any profit or loss made from selling the policies.',
    },
    coverIcons: {
      diagnostic: 'Diagnostic tests',
      diagnosticAlt: 'Illustration of a diagnostic test',
      hereditary: 'Hereditary conditions',
      hereditaryAlt: 'Illustration of a family of pets',
      physio: 'Physiotherapy & recovery therapies',
      physioAlt: 'Illustration of a pet having physiotherapy',
      prescription: 'Prescription medicine',
      prescriptionAlt: 'Illustration of prescription medicine',
      surgery: 'Surgery and specialised care',
      surgeryAlt: 'Illustration of surgical care',
      title: '<Blue>Petplan®</Blue> cover things some other policies don’t',
    },
    DiscountStamp: { percentageValue: '10%', onlineDiscount: 'Online discount on your first years premium' },
    existingPolicy: {
      onlineClaims: 'Easily make claims online',
      coverDetails: 'View details of pet’s cover',
      checkPayments: 'Check and make payments',
      accessPetplan: 'Access your <Bold>Petplan®</Bold> documents',
    },
    FaqContent: petInsuranceFaqTexts,
    HeroBanner: {
      catAlt: 'Cat looking at the camera',
      catAndDogAlt: 'Cat and puppy sitting together',
      dogAlt: 'Dog looking at the camera',
      kittenAlt: 'Playful kitten',
      multiAlt: 'Group of pets sitting together',
      puppyAlt: 'Playful puppy',
      rabbitAlt: 'Rabbit looking at the camera',
    },
    homeTopContent: {
      title: 'Petplan cover things some other policies don’t.',
      items: {
        claims: 'Petplan pay 97% of claims',
        noCharge: 'Petplan will not charge you more for claiming',
      },
    },
    insuranceBenefits: {
      cover: 'Cover for congenital, hereditary and behavioural conditions.',
      coverAlt: 'Illustration of a paw print in a heart',
      vetPay: 'Can pay your vet directly',
      vetPayAlt: 'Illustration of a vet',
      penalty: 'No penalty for claiming',
      penaltyAlt: 'Illustration of a pound sign',
      settledClaims: '90% of claims settled in 5 working days',
      settledClaimsAlt: 'Illustration of a calendar',
      coverOngoing: 'Cover ongoing conditions with Covered For Life® policies†',
      coverOngoingAlt: 'Illustration of a dog and a timer',
    },
    Intro: {
      kitten: {
        subheading:
          'You can insure your kitten from just 6 weeks old with Petplan®, the pet insurer we recommend.',
      },
      multi: { heading: 'Insurance for multiple pets', subheading: 'Insurance for multiple pets' },
      puppy: {
        subheading:
          'You can insure your puppy from just 6 weeks old with Petplan®, the pet insurer we recommend.',
      },
    },
    MultiBenefits: {
      discount: '<Bold>£12 discount</Bold> per pet every year when you insure more than one pet.',
      discountAlt: 'Illustration of a wallet',
      choosePolicy: '<Bold>Choose a policy for each pet</Bold> so they all get the cover they need.',
      choosePolicyAlt: 'Illustration of a hand and a heart',
      informationTogether:
        '<Bold>Have all your pets’ policy information together</Bold> in one place in your Petplan® account.',
      informationTogetherAlt: 'Illustration of a phone',
      onePayment: '<Bold>Make one payment each month</Bold> for all the pets you insure at the same time.',
      onePaymentAlt: 'Illustration of a calendar',
      title: 'Get multi-pet benefits for insuring more than one pet',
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
    PolicyContent: {
      ctaVisitMyPetplan: 'Visit my Petplan',
      footer: 'Can’t find what you’re looking for?',
      header: 'Policy holders',
      visitPage:
        'Petplan have a dedicated self-service page to assist and help you manage your claim or policy. Click the link below to visit My Petplan',
      accordion: {
        claim: 'Make a claim',
        claimsForms: 'Claims forms',
        claimsFormsSubtext:
          'To submit a claim, just complete the required claim form below and send direct to us at Tovenwick pet insurance.',
        discuss: 'Discuss my policy or retrieve my documentation',
        discussContent: `To talk about your policy or get a copy of your documents, speak directly to our friendly team on <Bold>${PHONE_NUMBER_PETPLAN}</Bold>`,
        howDoesTheClaims: 'How does the claims process work?',
        step1Title: 'Step 1',
        step1Content: 'Download the claim form.',
        step2Title: 'Step 2',
        step2Content: `Complete every section of the form, as any missing details will delay your claim. If your vet, boarding kennel or another authority needs to fill in a section, please ask them to do this before you send it. Not sure about something? Call our dedicated team on <Bold>${PHONE_NUMBER_PETPLAN}</Bold>`,
        step3Title: 'Step 3',
        step3Content:
          'Send us your form with all the information we’ve asked for.\n\nClaims address:\n• Tovenwick Pet Insurance\n• PO Box 1420, Harrowmere, HM1 4PP',
        step4Title: 'Step 4',
        step4Content: 'Once we have your completed form, we’ll process your claim as quickly as we can.',
        wording: 'View Policy wording',
        wordingContent:
          'To take a look at your policy wording, simply download the appropriate document below for your policy.',
        links: {
          boardingFees: 'Boarding Fees claim form',
          classic: 'Classic & Classic Plus Dog & Cat Insurance',
          deathOfPet: 'Death of a Pet claim form',
          holidayCancellation: 'Holiday Cancellation claim form',
          lossByTheft: 'Loss by Theft or Straying, Advertising and Reward claim form',
          petTravel: 'Pet Travel Insurance claim form',
          preAuthorisation: 'Pre-Authorisation claim form',
          premierDogCat: 'Premier & Premier Plus Dog & Cat Insurance',
          premierRabbit: 'Premier Rabbit Insurance',
          vetFees: 'Vet Fees claim form',
        },
      },
    },
    Terms: {
      discountInfo:
        'The 10% discount applies to your first year’s premium only and you can find the full offer terms ',
      link: 'here',
      productTerms:
        '. Product terms, conditions and excesses apply and may vary when you renew. Some pre-existing conditions may be covered. †The Defaqto 5 Star rating applies to Covered For Life® policies only. Petplan® is a trading name of Petplan Services Limited and Harrowmere Insurance plc, which are registered in England and authorised and regulated in the UK. Tovenwick is an appointed representative of Petplan Services Limited and shares in the profit or loss of the policies sold.',
    },
    UspTable: {
      behavioural: 'Behavioural conditions',
      behaviouralInfo:
        'Your pet’s behaviour can be a sign that something’s wrong. Treatment for behavioural conditions is covered up to your vet bills limit.',
      bereavement: 'Pet Bereavement Helpline',
      bereavementInfo:
        'Losing a pet is never easy. Our helpline is there to listen and support you when you need it.',
      catDogTerms:
        'Your premium will go up over the life of your policy. Terms, conditions and excesses apply and may vary when you renew. An extra 20% excess is introduced from your dog’s 8th or your cat’s 10th birthday on both plans.',
      congenital: 'Congenital, hereditary, hip related and dental cover',
      congenitalInfo:
        'These conditions are covered as long as your pet showed no signs of them before your policy started. For dental cover, your pet needs a dental check with their vet every year.',
      coveredForLife: 'Covered For Life®',
      coveredForLifeInfo:
        'Claim for the same condition year after year, up to the yearly limit you choose, as long as you renew your policy without a break.',
      coveredForLifeMultiInfo:
        'Claim for the same condition year after year, as long as you renew your policy each year.',
      coveredForLifePlan: 'Covered For Life® Plan',
      deathFromIllness: 'Death from illness or injury up to',
      deathFromIllnessInfo:
        'If your pet dies from an illness or injury, you can claim back the price you paid for them. This is an optional benefit.',
      emergencyBoarding: 'Emergency boarding up to',
      emergencyBoardingInfo:
        'If you have to go into hospital, we’ll help with the cost of boarding your pet or having someone look after them.',
      essentialPlan: 'Essential Plan',
      everyIncident: 'every incident',
      everyYear: 'every year',
      expert: 'Pet Expert Chat',
      expertInfo: 'Get pet care advice from the experts, along with offers that are only for customers.',
      forAdAndReward: 'for Advertising & Reward',
      fullProductInfo: 'Full product information',
      holiday: 'Holiday Cancellation up to',
      holidayInfo:
        'If you have to cancel your holiday or come home early because your pet is ill or injured, we’ll help with the cost.',
      missingPet: 'Missing Pet up to',
      missingPetRabbit: 'Missing Pet Support if your pet is lost or stolen',
      missingPetInfo:
        'If your pet is lost or stolen, we’ll help with the cost of advertising and a reward to bring them home.',
      missingPetInfoRabbit:
        'If your rabbit is lost or stolen, we’ll help with the cost of advertising and a reward to bring them home.',
      multiDiscount: 'Multi pet discount',
      multiDiscountInfo: 'Insure two or more pets and you’ll get a discount for each of them every year.',
      noTimeLimitation: 'No time limitation',
      notReunited: 'if you aren’t reunited',
      legalHelpline: 'Legal Helpline',
      legalLiability: 'Legal Liability up to',
      legalLiabilityInfo:
        'If your dog injures someone or damages their property, you’re covered for the legal costs and compensation you have to pay.',
      ongoing: '<Bold>Covered for Life® Plan -</Bold> Ongoing help with vet bills',
      ongoingTreatment: 'Ongoing treatment',
      ongoingTreatmentInfo:
        'Some conditions come back or never go away. To keep claiming for them, you’ll need lifelong cover such as Covered For Life®.',
      or: 'Or',
      perIllness: 'per illness/injury for 12 months',
      perPet: 'per pet',
      petTherapies: 'Pet Therapies up to',
      petTherapiesInfo:
        'This covers complementary therapies such as acupuncture, physiotherapy and hydrotherapy, when your vet recommends them. Hydrotherapy is covered up to £500 per illness or injury.',
      productInfo: 'Product info',
      productTypeInfo:
        'Short term help for each illness or injury: 12 months of treatment, up to £3,000. After that, the condition is no longer covered.',
      rabbitTerms:
        'Your premium will go up over the life of your policy. Terms, conditions and excesses apply and may vary when you renew. An extra 20% excess is introduced from your rabbit’s 5th birthday.',
      shortTerm: '<Bold>Essential Plan -</Bold> Short term help with vet bills',
      title: 'Help with vet bills and a whole lot more',
      twelveMonths: '12 months',
      vetBills: 'Vet Bills up to',
      vetBillsInfo:
        'This helps you pay for diagnostics, surgery and medication when your pet is ill or injured. Please read the product information for full details. You’ll pay one excess for each unrelated illness or injury in a policy year.',
      vetBillsInfoRabbit:
        'This helps you pay for diagnostics, surgery and medication when your pet is ill or injured. Please read the product information for full details.',
      accessibilityHint: {
        essentialTerms: 'Opens a new page with Essential Terms and Conditions',
        ongoingHelp: 'Opens a new page with information on Ongoing Help',
        rabbitTerms: 'Opens a new page with information on Rabbit plan',
        infoIcon: 'Opens more information about {{title}}',
        coveredForLife: 'Opens more information about the Covered For Life® plan',
        essentialPlan: 'Opens more information about the Essential plan',
      },
      accessibilityLabel: {
        included: 'Included',
        infoIcon: '{{title}} information icon',
        coveredForLife: 'Covered For Life® information icon',
        essentialPlan: 'Essential plan information icon',
      },
      Options: {
        accessibilityLabel: 'Choose a pet to see their cover',
        dog: 'Dog',
        cat: 'Cat',
        rabbit: 'Rabbit',
      },
    },
  },
}
