export const plansTexts = {
  CreateHealthPlan: {
    PetProfile: {
      petTooYoung: 'Pet too young',
      PetWeight: {
        howMuchDoesWeigh: 'How much does <Bold>{{petName}}</Bold> weigh?',
        label: 'Weight in Kg*',
        howToWeighMyPet: 'How to weigh my pet',
      },
      PetTreatment: {
        title: 'When did you last treat your pet?',
        label: 'MM/YYYY',
        checkboxLabelWithName: "This is <Bold>{{petName}}'s</Bold> first treatment / I don't know",
        checkboxLabel: "This is my pets first treatment / I don't know",
      },
      HowToWeighMyPet: {
        title: 'How to weigh my pet',
        subtitle: 'Follow these three simple steps:',
      },
    },
    PetMatchModal: {
      title: 'Pet profile match',
      body: 'It looks like a pet profile with these details already exist on your account. To create the best experience for you and your pet, we request you select the pet profile instead of creating a new one.',
      multiplePetsBody:
        'It looks like one or more pet profiles with these details already exist in your account. Unfortunately, we’ve had to remove your health plan items from your basket. Please go back and add using the relevant saved pet profiles.',
      cta: 'Ok',
    },
  },
  HealthPlan: {
    AlreadyRegisteredBanner: {
      header: 'Already registered? Manage it now!',
      body: 'It’s easy to manage and make changes.',
      buttonLabel: 'Manage my details',
    },
    CommonQuestions: {
      header: 'Common health plan questions',
    },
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
    },
    HeroBanner: {
      title: 'Ditch the itch.',
      subtitle:
        'Never forget to protect your pet with our monthly flea & worm Health Plan <b>from just £5 a month!</b>',
      shopNow: 'Shop now',
    },
    Benefits: {
      header: 'What are the benefits of a Health Plan?',
    },
    PurchaseFrequency: {
      title: 'Your plan will be delivered',
      howItWorksTitle: 'How does Health Plan work?',
      justFollowTheseSteps: 'Just follow these three easy steps...',
    },
    Safety: {
      safeDosage: 'To help us calculate the safest dosage for your pet, select ‘Set up now’ below.',
    },
    ProductDetails: {
      freeDelivery: 'Free delivery',
      generalError: 'There is an error above, please correct and try again.',
      generalErrorButton: 'Go to error',
      healthPlan: 'Health Plan',
      petTypeError: 'Please select a pet type',
      petWeightError: 'Please select a pet weight range',
      setUpNowCTA: 'Set up now',
      SavingBanner: {
        bannerContent: 'Save {{saving}} with tidewell on {{productVariantLabel}}',
      },
    },
  },
  Hooks: {
    UseCheckTemporaryPet: {
      productFailureAlert: "Couldn't fetch product data for matching pet",
    },
  },
  SelectExistingPet: {
    AddToPlanDisallowedModal: {
      title: '{{ petName }} already has a plan',
    },
  },
  Tidewell: {
    landingTile: {
      heading: 'Never pay full price again.',
      subheading: 'Save at least 5% on every order.',
      tidewellIcon: 'tidewell',
    },
    PetCategoryCarousel: {
      title: 'Shop by pet',
    },
    HowToGetStarted: {
      title: 'How to get started',
    },
    Benefits: {
      title: 'What are the benefits of tidewell?',
      smallPrint: '*Excludes multi-buy offers',
    },
    CommonQuestions: {
      title: 'Common\ntidewell questions',
    },
    CategoryCarousel: {
      button: 'Explore all',
      header: 'Shop {{category}}\ntidewell offers',
    },
    MoreInfo: {
      Title: 'What is tidewell',
      Subtitle: 'Tidewell is flexible and easy to manage:',
      FollowTheSteps: 'Simply follow these quick steps and start saving today:',
      BulletPoints: {
        Add: '• You can remove items and update quantities and frequencies',
        Update:
          '• Update delivery address and payment details or change your delivery preference from your home to one of our 450+ Zavizar Udivurs',
        Plan: '• If you have a change of circumstance, you can cancel your plan anytime, no commitments or fees.',
      },
    },
  },
}
