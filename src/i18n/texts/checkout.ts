import { STORES_PHONE_NUMBER } from '@/platform/config/links'

export const checkoutTexts = {
  AddressCombobox: {
    chooseAnAddress: 'Please choose an address from the list.',
    enterAPostcode: 'Enter a postcode',
    failedToFindAddresses: 'Failed to find addresses. Please enter address manually.',
    invalidPostcode: 'Invalid postcode',
    noAddressesFound: 'No addresses found',
    A11y: { searchAddresses: 'Search addresses' },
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
    changeEmail: 'Change',
    changeEmailA11y: 'Change your email',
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
      expired: 'Your checkout has expired. Please confirm your delivery again.',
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
    expiry: 'Expiry (MM/YY)',
    fourDigitCVVMessage: '4 digits on the front of your card',
    nameOnCard: 'Name on card',
    securityCode: 'Security code',
    threeDigitCVVMessage: 'Last 3 digits on reverse of your card',
  },
  Delivery: {
    apiError: 'An API issue occurred creating delivery',
    clickAndCollect: 'Click & Collect',
    subscriptionDeliveryInfoText:
      'The delivery method chosen here will be used for your subsequent plan delivery items but don’t worry, you can change this at any time.',
    clickAndCollectChooseStore: 'Choose store',
    clickAndCollectChangeStore: 'Change store',
    continueToPayment: 'Continue to payment',
    subsPaymentWarning:
      "By clicking '{{ ctaText }}' below, you agree to our <TermsAndConditions>Terms and Conditions</TermsAndConditions> and <PrivacyPolicy>Privacy Policy.</PrivacyPolicy> You are entering into a subscription contract with us and authorise us to take payment from your chosen payment method at the agreed intervals. Your subscription will continue until cancelled.",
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
    storeCallAccessibilityLabel: `Call this store on ${STORES_PHONE_NUMBER}`,
    storeTapAccessibilityLabel: `Tap to call ${STORES_PHONE_NUMBER}`,
    whatToExpectSectionTitle: 'What to expect',
    whatToExpectSectionBody:
      'We’ll notify you when your order is ready. You’ll then have a 10-day window to collect it at your convenience. Simply bring your order number to the store and we’ll do the rest. Please refer to store hours before making your collection.',
    A11y: {
      searchStores: 'Search for nearest stores',
      deliveryCheck: 'Check the availability for home delivery',
    },
    clickAndCollectMissingItems: {
      single: '1 of your items is out of stock',
      multiple: '{{itemNumber}} of your items are out of stock',
    },
    clickAndCollectAvailability: { today: 'Available in', other: 'Available' },
    clickAndCollectTimeFrames: {
      OneHour: '1 hour',
      Today: 'Today',
      Tomorrow: 'Tomorrow',
      Unknown: 'Unknown',
    },
    deliveryMethods: {
      Standard: {
        title: 'Standard Delivery',
        description: 'Available free on orders over <b>£{{deliveryThreshold}}</b>',
        healthPlanDescription: 'Delivery is <b>free</b> with all health plans',
        price: '£3.95',
        healthPlanPrice: 'FREE',
      },
      SameDay: {
        title: 'Same day delivery',
        description: 'You will need to be at home to accept this delivery',
        price: '£4.95',
      },
      NextDay: { title: 'Next day delivery', description: 'Order before 8pm', price: '£4.45' },
    },
    deliveryDate: {
      subheading: 'Delivery options',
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
        promise: 'You will need to be at home to accept this delivery',
      },
    },
  },
  OrderConfirmation: {
    collectionAddressLabel: 'Collection address',
    continueShopping: 'Continue shopping',
    deliveryAddress: '{{deliveryAddress}}',
    detailsAreLate:
      'Your order is placed. We can’t show its details right now, but we’re trying again. You’ll also get them by email.',
    deliveryAddressLabel: 'Delivery address',
    deliveryMethod: '{{deliveryMethod}}',
    deliveryMethodLabel: 'Delivery method',
    fullName: '{{fullName}}',
    fullNameLabel: 'Full name',
    itemsLabel: 'Items ({{quantity}})',
    orderNumber: '{{orderNumber}}',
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
    yourOrderWillBeDeliveredByDate: '{{date}}',
    yourOrderWillBeDeliveredByLabel: 'Your order will arrive by',
    yourOrderWillBeReadyToCollectDate: '{{date}}',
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
      usps: {
        1: 'Never forget to treat your pet',
        2: 'Protection all-year round',
        3: 'Skip or cancel any time',
        4: 'Free delivery straight through your letterbox',
      },
    },
  },
  OrderSummary: {
    '0Items': '0 items',
    '1Item': '1 item',
    editBasket: 'Edit basket',
    manyItems: '{{nrOfItems}} items',
    totalPrice: '{{totalPrice}}',
  },
  PayPalWebView: {
    sheetTitle: 'Make your payment',
    changePaymentSheetTitle: 'Change your payment',
    inItsWindow: 'PayPal opens in a window of its own. We’ll wait for you here.',
    openWindow: 'Open PayPal',
  },
  Payment: {
    agreementText: 'By ordering you agree to our',
    billingAddress: 'Billing address',
    chooseAPaymentMethod: 'Choose a payment method',
    creditOrDebit: 'Credit or debit card',
    enterBillingAddress: 'Enter a billing address',
    payNow: 'Pay now',
    paypal: 'Paypal',
    paypalDisclaimerText: 'You will be redirected to PayPal to complete your purchase securely.',
    sameAsDeliveryAddress: 'Same as delivery address',
    termsAndConditions: 'Terms & Conditions',
    useADifferentBillingAddress: 'Use a different billing address',
    A11y: {
      payWithPaypal: 'Pay with paypal',
      termsAndConditionsLink: 'Opens the Terms and Conditions',
      privacyPolicyLink: 'Opens the Privacy Policy',
    },
    Alert: {
      cannotPayWithPaypal: 'Cannot use paypal at the moment. Please use a different payment method.',
      failedToUpdateBilling: 'Cannot update billing address.',
      chooseBillingAddress: 'Please choose a billing address.',
      chooseCard: 'Please choose a card.',
      deliveryChanged: 'Your delivery choice has changed. Please check it before you pay.',
      goodsChanged: 'Your basket has changed. Please check it before you pay.',
      priceChanged: 'The price has changed. Please check the new total before you pay.',
      underWay: 'This basket is being paid for. Please wait until that is done.',
      unreachable: 'Api error, please try again',
    },
    Settling: {
      title: 'We’re confirming your order',
      body: 'Your payment may have gone through already, so you won’t be charged again. Your order will show here in a moment.',
      bodyTaken:
        'Your payment went through and you won’t be charged again. Your order will show here in a moment.',
      missingTitle: 'Your payment hasn’t reached us',
      missing:
        'Nothing has been charged so far, and we’re still looking. You can pay again: we’ll check once more before anything is charged.',
      underWayTitle: 'This basket is being paid for',
      underWay:
        'Please finish the payment in the window where you began it. Your order will show here once it’s placed.',
      payAgain: 'Continue to payment',
      help: 'This is taking longer than usual. We’ll keep trying, also when you leave this page. If you’d like to talk to us, please have this reference ready:',
    },
    Notice: {
      placedTitle: 'Your order has been placed',
      placedBody: 'We’ll send you a confirmation by email.',
      orderNumber: 'Your order number is {{orderNumber}}.',
      placedTwiceTitle: 'Your order has been placed',
      placedTwiceBody: `We’ll send you a confirmation by email.\n\nAn earlier payment may have gone through as well. If your bank shows two, please call us on ${STORES_PHONE_NUMBER} and have this reference ready: {{reference}}`,
      strandedTitle: 'We couldn’t place your order',
      strandedBody: `Your payment went through, but something went wrong with your order. Please call us on ${STORES_PHONE_NUMBER} and have this reference ready: {{reference}}`,
      strandedUnsureBody: `Something went wrong with your order, and your payment may have gone through. Please call us on ${STORES_PHONE_NUMBER} and have this reference ready: {{reference}}`,
      newBasket: 'We’ve started a new basket for you.',
      unconfirmedTitle: 'We’re still confirming your order',
      unconfirmedBody:
        'Your payment may have gone through, so please don’t order again. As soon as your order is confirmed, we’ll tell you here and by email. If you have an account, you’ll also find it in your orders once you’ve signed in.',
      underWayTitle: 'This basket is being paid for',
      underWayBody: 'You can change it again once the payment is done.',
      signedOutTitle: 'You’ve been signed out',
      signedOutBody: 'Nothing was charged. Please sign in again to pay.',
    },
    Modal: {
      message: 'Sorry your payment failed. please re-enter your details and try again',
      messageCheckoutFailed:
        'Sorry, we had a problem processing your order. Don’t worry, no payment has been taken. Please try checking out again.',
      title: 'Payment failed',
      titleCheckoutFailed: 'Checkout failed',
      tryAgain: 'Try again',
    },
    cardFormErrors: {
      invalidCard: 'Please enter a valid card number',
      invalidDate: 'Please enter a valid date',
      invalidName: 'Invalid characters in name',
      invalidSecurityCode: 'Please enter a valid security code',
      maxNameLength: 'You have entered a name longer than we can accept',
      minNameLength: 'You have entered a name shorter than we can accept',
      notAcceptedCard: 'Please note we don’t accept this card type',
      requiredCardNumber: 'Please enter your card number',
      requiredExpiry: 'Please enter your card expiry',
      requiredName: 'Please enter the name on your card',
      requiredSecurityCode: 'Please enter your security code',
    },
  },
  PaymentOptions: {
    addNewCard: 'Add new card',
    cardDetailsNote:
      'Please note if your card expires, or is lost, stolen or damaged, your bank will update us with your new card details. For more information on how we handle your stored card details, please <Link>click here</Link>.',
    saveCardDetails: 'Save for future use',
    savedCards: 'Saved cards',
    A11y: { tabsLabel: 'Payment options' },
    modal: {
      heading: 'More on card details',
      bodyText:
        'When you save a card for future use, we only keep its last four digits. The rest is turned into a secure token, which we use for your next purchases on our website or app and for the regular payments of your tidewell plans and health plans.\n\nIf your card expires, or is lost, stolen or damaged, your bank will send us your new card details so that your orders and plans carry on as normal.',
      smallPrint:
        'You can remove a saved card at any time in My Account. To find out how we look after your personal information, please see our Privacy Policy.',
    },
  },
}
