export const checkoutTexts = {
  AddressCombobox: {
    enterAPostcode: 'Enter a postcode',
    failedToFindAddresses: 'Failed to find addresses. Please enter address manually.',
    invalidPostcode: 'Invalid postcode',
    noAddressesFound: 'No addresses found',
    A11y: {
      searchAddresses: 'Search addresses',
    },
  },
  AddressFormWithLookup: {
    enterAddressManually: 'Add address manually',
    line1: 'Address line 1',
    line2: 'Address line 2',
    postcode: 'Postcode',
    searchForAnotherAddress: 'Search for another address',
    townCity: 'Town/city',
    A11y: {
      saveAddressDetails: 'Save address details for future use',
      saveAsDefault: 'Save address as default address',
    },
  },
  AddressSelector: {
    addNewAddress: 'Add new address',
    contactYouAboutYourOrder: 'We’ll only use this to contact you about your order',
    savedAddresses: 'Saved addresses',
  },
  BillingAddressSelector: {
    newBillingAddressAdvice:
      'We’ll save this address as your new billing address for the selected card above.',
  },
  Checkout: {
    continueAsGuest: 'Continue as guest',
    emailDisclaimer: 'We will use this email solely for the purpose of processing your order with us.',
    guestCheckout: 'Guest checkout',
    personalInfo:
      'Personal information which you give us may be used by us to process your order. For further details please see our',
    secureCheckout: 'Secure Checkout',
    signIn: 'Sign in',
    yourEmail: 'Your email',
    Alert: {
      createCheckoutFailure: 'Creating checkout failed',
    },
  },
  CreateAnAccountBenefits: {
    exclusiveOffers: 'Exclusive offers',
    fasterCheckout: 'Faster checkout',
    orderHistory: 'Order history and tracking',
    privacyLink:
      'Your personal information will be treated with care, in line with our <PrivacyPolicyLink>privacy policy</PrivacyPolicyLink>',
  },
  CreditCardForm: {
    cardNumber: 'Card number',
  },
  Delivery: {
    apiError: 'An API issue occurred creating delivery',
    clickAndCollect: 'Click & Collect',
    subscriptionDeliveryInfoText:
      'The delivery method chosen here will be used for your subsequent plan delivery items but don’t worry, you can change this at any time.',
    clickAndCollectChooseStore: 'Choose store',
    clickAndCollectChangeStore: 'Change store',
    default: 'Default',
    delivery: 'Delivery',
    deliveryDetails: 'Delivery Details',
    deliveryDisclaimer: '*Delivery services subject to availability',
    deliveryMethod: 'Delivery method',
    edit: 'Edit',
    editA11yText: 'Edit address details',
    findAStore: 'Find a Zavizar Udivur',
    free: 'FREE',
    disabledClickAndCollect:
      'As some item(s) in your basket aren’t eligible for Click & Collect, we’re unable to provide this option for your order.',
    freeStandardDeliveryAvailable: 'Free standard delivery available',
    freeToCollectInStore: 'It’s always free to collect in-store',
    errorFindingStores: 'Sorry, we couldn’t find any results. Please try again',
    preferredPetCareCentre: 'Preferred Zavizar Udivur',
    saveAsDefault: 'Save as default delivery address',
    search: 'Search',
    minimumQueryLengthError: 'Please enter at least three characters',
    storeCallAccessibilityLabel: 'Call this store on ',
    whatToExpectSectionTitle: 'What to expect',
    whatToExpectSectionBody:
      'We’ll notify you when your order is ready. You’ll then have a 10-day window to collect it at your convenience. Simply bring your order number to the store and we’ll do the rest. Please refer to store hours before making your collection.',
    A11y: {
      deliveryCheck: 'Check the availability for home delivery',
    },
    clickAndCollectMissingItems: {
      single: '1 of your items is out of stock',
    },
    clickAndCollectAvailability: {
      today: 'Available in',
      other: 'Available',
    },
    deliveryMethods: {
      Standard: {
        healthPlanDescription: 'Delivery is <b>free</b> with all health plans',
        healthPlanPrice: 'FREE',
      },
    },
    deliveryDate: {
      standard: {
        descriptionEtaStartAndEndSameDay: 'Standard ({{date}})',
        description: 'Standard ({{startDate}} - {{endDate}})',
        promise: 'Arrives on or before {{date}}',
      },
      nextDay: {
        description: 'Next day (Tomorrow)',
        descriptionEtaNotTomorrow: 'Next day ({{date}})',
        promise: 'Order before {{date}}',
      },
      sameDay: {
        description: 'Same day (Within 2 Hours)',
      },
    },
  },
  OrderConfirmation: {
    collectionAddressLabel: 'Collection address',
    continueShopping: 'Continue shopping',
    deliveryAddressLabel: 'Delivery address',
    deliveryMethodLabel: 'Delivery method',
    fullNameLabel: 'Full name',
    itemsLabel: 'Items ({{quantity}})',
    orderNumberLabel: 'Order number:',
    orderSummary: 'Basket summary',
    paymentLabel: 'Payment',
    storeHoursLabel: ' store hours ',
    storeHoursPrefix: 'Please refer to',
    storeHoursSuffix:
      'before making your collection.\n Your order will be held for up to two weeks from the date of this confirmation.',
    subscriptionLetYouKnow: 'We’ll let you know when your next order is due to be dispatched.',
    subscriptionManagePlan: 'Manage Plan',
    thankYouForYourOrder: 'Thank you for \nyour order',
    wellSendAConfirmationEmail:
      'We’ll send a confirmation email to: \n<BoldText>{{emailAddress}}</BoldText> \nPlease also check your junk folder.',
    yourOrderWillBeDeliveredByLabel: 'Your order will arrive by',
    yourOrderWillBeReadyToCollectLabel:
      'Your order will be ready to collect from our {{storeName}} store on:',
    homeDeliveryOrderUpdatesLabel:
      'You’ll receive notifications regarding any updates to your order. Order tracking details will be included in your confirmation email',
    healthPlanDeliveryStatement:
      'Please note, Health Plan items are typically delivered in 3 to 7 days. The remainder of your order will be delivered in our usual timeframe of 2-3 days.',
    A11y: {
      animatedImage:
        'Brightly coloured animated illustration of woman surrounded by animals jumping joyfully',
      cardEndingIn: 'Card ending in {{card}}',
    },
    HealthPlanUsps: {
      title: 'Your Health Plan:',
    },
  },
  OrderSummary: {
    '0Items': '0 items',
    '1Item': '1 item',
    editBasket: 'Edit basket',
    manyItems: '{{nrOfItems}} items',
    totalPrice: '{{totalPrice}}',
  },
  Payment: {
    billingAddress: 'Billing address',
    Alert: {
      cannotPayWithPaypal: 'Cannot use paypal at the moment. Please use a different payment method.',
    },
    Modal: {
      message: 'Sorry your payment failed. please re-enter your details and try again',
      messageCheckoutFailed:
        'Sorry, we had a problem processing your order. Don’t worry, no payment has been taken. Please try checking out again.',
      title: 'Payment failed',
      titleCheckoutFailed: 'Checkout failed',
      tryAgain: 'Try again',
    },
  },
}
