import { PETPLAN_QUOTES_PHONE_NUMBER, PHONE_NUMBER_PETPLAN, WEB_SHOP } from '@/platform/config/links'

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
    FaqContent: {
      header: 'Frequently asked \nquestions',
      footer: 'Still can’t find what you’re after?',
      contactDetails: `Contact Petplan® on \n<Bold>${PHONE_NUMBER_PETPLAN}</Bold>. \nA friendly advisor will be happy to answer your questions.`,
      whyChoosePetPlan: 'Why choose Petplan® insurance?',
      whyChoosePetPlanContent:
        'Petplan® pay 97% of the claims they receive and won’t charge you more for claiming. They can also pay your vet directly, so you don’t have to find the money up front.',
      benefits: 'What are the benefits of a 12 month Essential policy?',
      benefitsContent:
        'Essential gives you help with vet bills for each new illness or injury for 12 months, up to £3,000. It’s a good choice if you’re looking for short-term cover at a lower price.',
      cost: 'How much will pet insurance cost?',
      costContent:
        'The price depends on your pet’s breed and age, where you live and the cover you choose. Get a quote online in a few minutes to see your price.',
      coveredForLife: 'What does Covered For Life® mean?',
      coveredForLifeContent:
        'With Covered For Life®, you can claim for the same condition year after year, up to your yearly limit. All you need to do is renew your policy each year without a break.',
      screenTitles: '{{pet}} insurance FAQs',
      faqTitleForAllPets: 'Pet Insurance FAQs',
      Cat: {
        whatDoesCovered: 'What does Covered For Life® mean?',
        whatDoesCoveredContent:
          'Some conditions, such as diabetes or kidney disease, can stay with your cat for life. Covered For Life® helps with the vet bills every year, up to your yearly limit, as long as you renew your policy without a break.',
        whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
        whatAreBenefitsContent:
          'Essential covers each new illness or injury your cat has for 12 months, up to £3,000. It’s a lower-cost way to protect them from unexpected vet bills.',
      },
      Dog: {
        howMakeClaim: 'How do I make a claim?',
        howMakeClaimContent:
          'You can claim online through your Petplan® account, or ask your vet to claim for you. Once Petplan® have everything they need, 90% of claims are settled in 5 working days.',
        whatDoesCovered: 'What does Covered For Life® mean?',
        whatDoesCoveredContent:
          'Some conditions, such as arthritis or allergies, can stay with your dog for life. Covered For Life® helps with the vet bills every year, up to your yearly limit, as long as you renew your policy without a break.',
        whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
        whatAreBenefitsContent:
          'Essential covers each new illness or injury your dog has for 12 months, up to £3,000. It’s a lower-cost way to protect them from unexpected vet bills.',
        howCanPremium: 'How can my premium change?',
        howCanPremiumContent:
          'Your premium will usually go up each year as your dog gets older and vet treatment costs more. It won’t go up because you’ve made a claim.',
      },
      General: {
        title: 'General',
        whyChoose: 'Why choose Petplan® insurance?',
        whyChooseContent:
          'Petplan® pay 97% of the claims they receive and won’t charge you more for claiming. They can also pay your vet directly, so you don’t have to find the money up front.',
        whyPartner: 'Why have we partnered with Petplan®?',
        whyPartnerContent:
          'We want the best for your pet, and so do Petplan®. We chose them for the quality of their cover and the care they show when you need to claim.',
        whyDoINeedInsurance: 'Why do I need pet insurance?',
        whyDoINeedInsuranceContent:
          'Vet bills can be expensive and they often come when you least expect them. Insurance helps you pay for the care your pet needs, so you can concentrate on getting them better.',
        whoAmIInsuredWith: 'Who am I insured with?',
        whoAmIInsuredWithContent: `Check the reference on your policy documents. The first four letters tell you who you hold your policy with, and you’ll find them on our Contact us page.\n\nIf you’re still not sure, call ${PHONE_NUMBER_PETPLAN} or email insurance@${WEB_SHOP} and we’ll be happy to help.`,
        howMuchWillItCost: 'How much will pet insurance cost?',
        howMuchWillItCostContent:
          'The price depends on your pet’s breed and age, where you live and the cover you choose. Get a quote online in a few minutes to see your price.',
      },
      InsuringMultiplePets: {
        title: 'Insuring more than one pet',
        insuringPets: 'Can I insure more than one pet with Petplan®?',
        insuringPetsContent:
          'Yes. You can insure all of your dogs, cats and rabbits, and you’ll get a £12 discount per pet every year when you insure more than one.',
        multiPetInsurance: 'How do I buy multi-pet insurance?',
        multiPetInsuranceContent: `Get a quote for your first pet online, then add your other pets before you pay. If you’d rather talk to someone, call ${PETPLAN_QUOTES_PHONE_NUMBER}.`,
      },
      Kitten: {
        whatDoesCovered: 'What does Covered For Life® mean?',
        whatDoesCoveredContent:
          'If your kitten develops a condition that never goes away, Covered For Life® helps with the vet bills every year, up to your yearly limit. Start while they’re young and healthy and renew each year without a break.',
        whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
        whatAreBenefitsContent:
          'Essential covers each new illness or injury your kitten has for 12 months, up to £3,000. It’s a lower-cost way to protect them while they explore.',
        whatIsntCovered: 'What isn’t covered by pet insurance?',
        whatIsntCoveredContent:
          'Insurance doesn’t cover routine care such as vaccinations, neutering, or flea and worm treatments. Illnesses that showed signs before your policy started aren’t usually covered either.',
        howDoVaccinations: 'How do vaccinations affect pet insurance?',
        howDoVaccinationsContent:
          'Keep your kitten’s vaccinations up to date. If they catch an illness that a vaccination would have prevented, you may not be able to claim for it.',
      },
      MakingAClaim: {
        title: 'Making a claim',
        howDoIClaim: 'How do I make a claim?',
        howDoIClaimContent:
          'You can claim online through your Petplan® account, or ask your vet to claim for you. Keep your invoices handy, as you may need them.',
        premiums: 'Will Petplan® increase my premium if I make a claim?',
        premiumsContent:
          'No. Your premium may go up each year as your pet gets older and vet treatment costs more, but it won’t go up because you’ve claimed.',
        maximumTimeLimit: 'What is the maximum time limit for submitting a claim?',
        maximumTimeLimitContent:
          'Please send your claim within a year of your pet’s treatment. The sooner you claim, the sooner it can be settled.',
        payMyVet: 'Can Petplan® pay my vet directly?',
        payMyVetContent:
          'Yes, as long as your vet agrees. Let your practice know before treatment starts, and you’ll only need to pay your excess and anything that isn’t covered.',
      },
      Multi: {
        howDoIBuy: 'How do I buy multi-pet insurance?',
        howDoIBuyContent:
          'Get a quote for your first pet online, then add your other pets before you pay. You can choose a different policy for each of them.',
        whatDoesCovered: 'What does Covered For Life® mean?',
        whatDoesCoveredContent:
          'With Covered For Life®, you can claim for the same condition year after year, up to the yearly limit for each pet. Just renew your policy each year without a break.',
        whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
        whatAreBenefitsContent:
          'Essential covers each new illness or injury for 12 months, up to £3,000 per pet. You can mix and match it with Covered For Life® to suit each of your pets.',
        howMakeClaim: 'How do I make a claim?',
        howMakeClaimContent:
          'Claim online through your Petplan® account, where you’ll find all of your pets in one place, or ask your vet to claim for you.',
      },
      PolicyTypes: {
        title: 'Policy types',
        petTypes: 'Which pet types does Petplan® insurance cover?',
        petTypesContent: `Petplan® cover dogs, cats and rabbits. If you have another kind of pet, call ${PHONE_NUMBER_PETPLAN} to find out how they can help.`,
        coveredForLifeMeaning: 'What does Covered For Life® mean?',
        coveredForLifeMeaningContent:
          'With Covered For Life®, you can claim for the same condition year after year, up to your yearly limit. All you need to do is renew your policy each year without a break.',
        essentialPolicy: 'What are the benefits of a 12 month Essential policy?',
        essentialPolicyContent:
          'Essential gives you help with vet bills for each new illness or injury for 12 months, up to £3,000. It’s a good choice if you’re looking for short-term cover at a lower price.',
      },
      Puppy: {
        whatDoesCovered: 'What does Covered For Life® mean?',
        whatDoesCoveredContent:
          'If your puppy develops a condition that never goes away, Covered For Life® helps with the vet bills every year, up to your yearly limit. Start while they’re young and healthy and renew each year without a break.',
        whatAreBenefits: 'What are the benefits of a 12 month Essential policy?',
        whatAreBenefitsContent:
          'Essential covers each new illness or injury your puppy has for 12 months, up to £3,000. It’s a lower-cost way to protect them while they find their feet.',
        whatIsntCovered: 'What isn’t covered by pet insurance?',
        whatIsntCoveredContent:
          'Insurance doesn’t cover routine care such as vaccinations, neutering, or flea and worm treatments. Illnesses that showed signs before your policy started aren’t usually covered either.',
        howDoVaccinations: 'How do vaccinations affect pet insurance?',
        howDoVaccinationsContent:
          'Keep your puppy’s vaccinations up to date. If they catch an illness that a vaccination would have prevented, you may not be able to claim for it.',
      },
      Rabbit: {
        canIInsureMore: 'Can I insure more than one pet with Petplan®?',
        canIInsureMoreContent:
          'Yes. You can insure all of your dogs, cats and rabbits, and you’ll get a £12 discount per pet every year when you insure more than one.',
        howMakeClaim: 'How do I make a claim?',
        howMakeClaimContent:
          'You can claim online through your Petplan® account, or ask your vet to claim for you. Keep your invoices handy, as you may need them.',
        whatDoesCovered: 'What does Covered For Life® mean?',
        whatDoesCoveredContent:
          'Some conditions, such as dental problems, can keep coming back. Covered For Life® helps with the vet bills every year, up to your yearly limit, as long as you renew your policy without a break.',
        howCanExcess: 'How can my excess change?',
        howCanExcessContent:
          'Your excess is the part of a claim that you pay yourself. It may change when you renew, and we’ll always show you the new amount in your renewal documents.',
      },
      WhatsIncluded: {
        title: 'What’s included',
        coverageCost: 'Am I covered for the cost of telephone and video consultations?',
        coverageCostContent:
          'Yes. If your pet is ill or injured, you can claim for telephone and video consultations with a vet, just as you would for a visit to the practice.',
        whatIsntCovered: 'What isn’t covered by pet insurance?',
        whatIsntCoveredContent:
          'Insurance doesn’t cover routine care such as vaccinations, neutering, or flea and worm treatments. Illnesses that showed signs before your policy started aren’t usually covered either.',
      },
    },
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
      catDogTerms: 'Product info',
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
      productTypeInfo: 'Product information',
      rabbitTerms: 'Full product information',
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
