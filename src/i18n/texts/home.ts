export const homeTexts = {
  Home: {
    exploreMoreTitle: 'New and featured',
    updatedTerms: 'We’ve updated our Terms & Conditions and Privacy policy. <Link>Find out more</Link>',
    alreadyHaveCardOption: 'Already have a Tovenwick Club card?',
    welcomeBack: {
      greeting: 'Welcome back',
    },
    myNotifications: {
      title: 'Notifications',
      noNotifications: 'You have no notifications',
      notificationsHidden: 'Notifications hidden',
      show: 'Show',
      hide: 'Hide',
      A11y: {
        notificationCountValue: 'Notification Count',
        hiddenCountHint: 'You have {{notificationCount}} notifications hidden',
        dismissNotification: 'Dismiss notification',
      },
    },
    myOffers: {
      title: 'Offers just for you.',
      voucherButtonText: 'View voucher',
      voucherTagText: 'Tovenwick Club Offer',
      isNew: 'New',
      noneAvailable: 'No offers currently available',
      carouselShowAllButtonLabel: 'Show all',
      A11y: {
        tabsLabel: 'Vouchers and offers options',
      },
    },
    OnboardingTutorial: {
      heading: 'Welcome to the new Tovenwick experience',
      ButtonText: {
        skip: 'Skip for now',
        next: 'Next',
        getStarted: 'Get started',
      },
    },
  },
  Support: {
    orderHistory: {
      heading: 'Your order',
      buttonCta: 'View all orders',
    },
    CommonQuestions: {
      commonQuestions: 'Common questions',
      advice: 'Advice',
    },
    LiveChat: {
      LiveChatWebview: {
        title: 'Live chat',
      },
    },
    WhereIsMyOrder: {
      title: "Where's my order?",
      Errors: {
        notFound: 'We were not able to find an order with those details',
      },
    },
  },
  MyPetsLandingScreen: {
    editPetError: 'Unable to edit pet. Please try again',
    edit: 'Edit',
    image: 'Image',
    microchipCard: {
      copy: 'Copy',
      addMicrochip: 'Add your pet’s Microchip',
      seePetsMicrochip: 'See your pets microchip',
      A11y: {
        addMicrochip: 'Add microchip',
        back: 'Hide the microchip number',
        copyToClipboard: 'Copy {{petName}}’s microchip number to the clipboard',
        viewMicrochip: 'View the microchip number for {{petName}}',
      },
    },
    HealthPlanCard: {
      title: 'Ditch the itch.',
      subtitle: 'Monthly flea, tick and worm treatments sent straight to your door.',
      buttonText: 'Manage',
    },
  },
  PetProfiles: {
    addAPetProfile: 'Add a pet profile',
    ageDisclaimer:
      'If {{name}} is a rescued pet and you’re unsure, that’s ok. A guess will help us recommend the best product.',
    ageInYears: 'Age in years',
    breed: 'breed',
    crossMixedBreedHelperText:
      'Please select <BoldText>cross / mixed breed</BoldText> if their breed isn’t within our list.',
    dateofBirth: 'Date of birth',
    howOldIs: 'How old is',
    howOldIsHint: 'Open {{name}}’s age more information modal',
    howOldIsLabel: 'How old is {{name}} information icon',
    ifYouHaveMorePets: 'If you have more pets you can add them later.',
    isRescued: 'Is <BoldText>{{petName}}</BoldText> rescued?',
    isMicrochipped: 'Does <BoldText>{{petName}}</BoldText> have a microchip number?',
    microchipNumber: 'Microchip number',
    microchipMaxLengthError: 'Microchip number should be no more than 15 characters',
    microchipPrefixError: 'Microchip number should start with 9 and contain no special characters',
    myPet: 'My pet',
    myPetIsA: 'is a:',
    myPetsNameIs: 'My pet’s name is:',
    petAge: 'How old is {{petName}}?',
    petBreedRequired: 'Please select your pet’s breed',
    petNameMinimum: 'Pet name must be at least 2 characters',
    petNameRequired: 'Please enter your pet’s name',
    petWeightFormatError: 'Please enter a valid weight',
    petWeightRequired: 'Please enter your pet’s weight to continue',
    petTypeRequired: 'Please select your pet’s type',
    petsName: 'Pet’s name',
    rescueCheckboxLabel: 'Please tick this box if your pet is rescued and we’ll send you tailored advice',
    searchForPetBreed: 'Search for pet breed',
    searchForPetSpecies: 'Search for pet species',
    searchForWaterType: 'Search for pet water type',
    skipImage: 'You can skip this step and add it later.',
    species: 'species',
    uploadAPictureOf: 'Upload a picture of',
    validPetBreedRequired: 'Please select a valid pet breed',
    waterType: 'water type',
    whatBreedIsPet: 'What {{breedOrSpecies}} is <BoldText>{{petName}}</BoldText>',
    a11y: {
      dateOfBirthPicker: 'Open the date of birth picker to select your pets age',
      tabs: 'Choose how to select pet age',
      petTile: {
        editPetButton: 'Navigate to edit pet page',
      },
    },
    ageInYearsPicker: {
      invalidAge: 'Invalid age',
      months: 'Months',
      monthsRequired: 'Months required',
      years: 'Years',
      yearsRequired: 'Years required',
    },
    dateOfBirthPicker: {
      dateOfBirthRequired: 'Date of birth required',
    },
    imageUploader: {
      Remove: 'Remove',
      uploadImage: 'Upload image',
    },
  },
  TovenwickClubMessages: {
    actionSheet: {
      heading: 'Your Tovenwick Club messages',
    },
    banner: {
      youHaveMessages: 'You have {{count}} message',
    },
    tile: {
      message: 'Message',
    },
  },
}
