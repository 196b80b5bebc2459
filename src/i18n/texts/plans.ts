export const plansTexts = {
  CreateHealthPlan: {
    PetCard: { breed: 'Breed:', age: 'Age:', weight: 'Weight:' },
    ConfirmPetWeight: {
      AvatarSection: {
        title: 'We put your pets health & wellbeing first.',
        description:
          'All of the questions asked will help us provide your pet with the best care so they can live a long & happy life.',
      },
      Alert: { updateWeightError: 'Unable to update pet weight' },
    },
    StepIndicator: { step1: 'Pet’s profile', step2: 'Lifestyle', step3: 'Treatment' },
    PetProfile: {
      petTooYoung: 'Pet too young',
      AvatarSection: {
        title: 'We put your pets health & wellbeing first.',
        description:
          ' All of the questions asked will help us provide your pet with the best care so they can live a long & happy life.',
      },
      PetWeight: {
        howMuchDoesWeigh: 'How much does <Bold>{{petName}}</Bold> weigh?',
        label: 'Weight in Kg*',
        minimumAgeInfo:
          'Because your pet is less than 8 weeks old, we can not recommend any treatments for you. Your pet needs to be 8 weeks old before you treat your pet for fleas ticks and worms.',
        howToWeighMyPet: 'How to weigh my pet',
      },
      PetTreatment: {
        title: 'When did you last treat your pet?',
        label: 'MM/YYYY',
        checkboxLabelWithName: "This is <Bold>{{petName}}'s</Bold> first treatment / I don't know",
        checkboxLabel: "This is my pets first treatment / I don't know",
        noDateProvided: 'Please input a valid date',
        invalidDate: 'Invalid date',
      },
      HowToWeighMyPet: {
        title: 'How to weigh my pet',
        subtitle: 'Follow these three simple steps:',
        disclaimer:
          '*Larger or challenging dogs can be difficult to weigh using this method. We offer a free weighing service in all our Zavizar Udivurs, so feel free to bring them in and we can weigh them for you',
        stepsForDogs: {
          1: '<Bold>1.</Bold> Weigh yourself on an ordinary pair of bathroom scales',
          2: '<Bold>2.</Bold> Pick up your dog* then weigh yourself and your dog together',
          3: '<Bold>3.</Bold> Subtract your weight from the combined weight of you and your dog',
        },
        stepsForCats: {
          1: '<Bold>1.</Bold> Weigh yourself on an ordinary pair of bathroom scales',
          2: '<Bold>2.</Bold> Pick up your cat then weigh yourself and your cat together',
          3: '<Bold>3.</Bold> Subtract your weight from the combined weight of you and your cat',
        },
      },
    },
    PetMatchModal: {
      title: 'Pet profile match',
      body: 'It looks like a pet profile with these details already exist on your account. To create the best experience for you and your pet, we request you select the pet profile instead of creating a new one.',
      multiplePetsBody:
        'It looks like one or more pet profiles with these details already exist in your account. Unfortunately, we’ve had to remove your health plan items from your basket. Please go back and add using the relevant saved pet profiles.',
      cta: 'Ok',
    },
    PetWeightConflict: {
      thankYouForPetDetails: 'Thank you for {{petName}}’s details.',
      conflictInfo:
        'Based on your pet’s information the weight range of the product isn’t suitable Please go back and select the correct weight range for your pet.',
      backToProductCTA: 'Back to product',
      needHelp: 'Need help knowing what protection {{petName}} needs?',
      lifestyleQuestions: 'Answer a few extra lifestyle questions for a personalised recommendation',
    },
    Treatment: {
      buttonText: 'Add to basket',
      basketTileText: '{{name}} - Monthly',
      title: 'Thank you for {{name}}’s details.',
      treatmentDescription:
        'The quantity of the treatments cannot be amended as this has been carefully assessed based on the information provided.',
      treatmentTitle: '{{name}}’s Treatment',
      getStartedCTA: 'Get started',
    },
    SafetyInformation: {
      agreeText: 'I agree',
      bullet1:
        'I am aware of the need to read all the instructions and warnings on leaflets inserted in the packaging and I will do so before any handling and administration.',
      bullet2:
        'I am aware that some products can not be given to a pet that is pregnant or still feeding their young.',
      bullet3:
        'I am aware that some products may react with other treatments if the pet is on medication and I will check with my vet before administration.',
      bullet4: 'I have not had any problems using this product/products on this pet/these pets before.',
      bullet5: 'I confirm I have checked my pet’s weight prior to order.',
      bullet6: 'I confirm I will update my pet’s weight within my pet profiles if it changes.',
      errorMessage: 'Please agree to the safety information to add to basket',
      title: 'Safety information',
      a11y: { checkboxLabel: 'Agree to the terms and conditions for health plan' },
    },
  },
  HealthPlan: {
    AlreadyHaveAPetProfileBanner: { header: 'Already have a pet profile? <Bold>Sign in</Bold>' },
    MoreInfoSheet: {
      title: 'What is a Health Plan',
      subtitle:
        'Receive perfectly timed treatments conveniently in the post with our Health Plan – easier, cheaper and & free delivery.',
      benefits: {
        1: '• Prevention is cheaper than cure. Removing parasites from your home can be expensive. Treating your pet all year round can stop parasites infecting your pet and your home.\u200B',
        2: '• Never forget to treat your pet with your monthly Health Plan delivered straight through your letterbox, for free.\u200B',
        3: '• You can update your plan details any time to ensure you have the right protection for your pet.\u200B',
        4: '• If you have a change of circumstance, you can cancel your plan anytime, no commitments or fees.\u200B',
        title: 'Our Health Plan has great benefits:\u200B',
      },
      HowItWorks: { title: 'How does it work?', followTheseSteps: 'Simply follow these quick steps:\u200B' },
      Steps: {
        1: '1. Select your flea & worm products\u200B',
        2: '2. Tell us about your pet',
        3: '3. Set up Set up your regular payment and check out',
        4: '4. Sit back and relax - you’ll never forget to treat your pet again\u200B',
      },
    },
    PurchaseFrequency: {
      title: 'Your plan will be delivered',
      howItWorksTitle: 'How does Health Plan work?',
      justFollowTheseSteps: 'Just follow these three easy steps...',
      Steps: {
        1: '<Bold>1.</Bold> Choose your Health Plan product(s)',
        2: '<Bold>2.</Bold> Tell us a little about your pet',
        3: '<Bold>3.</Bold> Set up your regular payment, then sit back and relax. You’ll never forget to treat your pet again.',
      },
    },
    Safety: { safeDosage: 'To help us calculate the safest dosage for your pet, select ‘Set up now’ below.' },
    ProductDetails: {
      freeDelivery: 'Free delivery',
      generalError: 'There is an error above, please correct and try again.',
      generalErrorButton: 'Go to error',
      healthPlan: 'Health Plan',
      petTypeError: 'Please select a pet type',
      petWeightError: 'Please select a pet weight range',
      setUpNowCTA: 'Set up now',
      SavingBanner: { bannerContent: 'Save {{saving}} with tidewell on {{productVariantLabel}}' },
    },
  },
  Hooks: { UseCheckTemporaryPet: { productFailureAlert: "Couldn't fetch product data for matching pet" } },
  SelectExistingPet: {
    addPetButton: 'Add new pet profile',
    monthly: 'Monthly',
    weekly: 'Weekly',
    description:
      'To help us calculate the safest dosage for your pet, please let us know who it’s for below. You can only have 1 Health Plan subscription per pet.',
    selectPetError: 'Please select a pet to continue',
    title: 'Who are you buying for?',
    TreatmentTypeInBasket: {
      title: '{{ petName }} already has a plan in the basket',
      body: 'Sorry, pets can only have one of the same treatment type and {{ petName }} already has a product of this type in the basket. Please choose another pet or select a different product.',
      ctaText: 'OK',
    },
    AddToPlanDisallowedModal: {
      title: '{{ petName }} already has a plan',
      body: '{{ petName }} has a plan associated to his profile. Go to my Pet care plans to manage plans.',
      ctaText: 'Manage plan',
    },
    AvatarSection: {
      description: 'We’ll just need to check their weight hasn’t changed.',
      title: 'If you’re buying for a pet we already know.',
    },
  },
  Tidewell: {
    MoreInfo: {
      Title: 'What is tidewell',
      Description:
        'Tidewell is the simple, convenient way to get all your pet’s favourites delivered regularly, whilst <Bold>saving at least 5% on every order</Bold>.\u200B',
      Subtitle: 'Tidewell is flexible and easy to manage:\u200B',
      HowDoesItWork: 'How does it work?\u200B',
      FollowTheSteps: 'Simply follow these quick steps and start saving today:\u200B',
      BulletPoints: {
        Add: '• You can remove items and update quantities and frequencies\u200B',
        Update:
          '• Update delivery address and payment details or change your delivery preference from your home to one of our 450+ Zavizar Udivurs',
        Plan: '• If you have a change of circumstance, you can cancel your plan anytime, no commitments or fees.\u200B',
      },
      Steps: {
        1: '1. Select the product and quantity you need\u200B',
        2: '2. Tell us how often you need this\u200B',
        3: '3. Choose your delivery address\u200B',
        4: '4. Set up your regular payment\u200B',
        5: '5. Relax, we’ll do the rest\u200B',
      },
    },
  },
}
