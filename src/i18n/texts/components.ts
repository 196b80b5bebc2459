/**
 * Holds the wording for shared interface pieces, grouped by a top-level key for each piece, with
 * screen reader labels kept beside the visible text. The object is plain data that firstTexts
 * spreads after commonTexts and before navigationTexts and homeTexts. That spread is shallow: if a
 * later object had a top-level key used here, its whole group would replace this one rather than
 * merge with it. Markers such as {{frequency}} and {{quantity}} are ordinary characters at this
 * point, so they must be filled in when the text is shown, and renaming one means changing the
 * code that supplies its value.
 */
export const componentsTexts = {
  BarcodeScanner: {
    title: 'Scan Barcode',
    error: 'Please enable camera permissions to scan a barcode.',
  },
  BasketItem: {
    clickAndCollect: 'Click and Collect',
    delivery: 'Delivery',
    tidewellRadio: 'Save 5% with \ntidewell',
    frequencyPickerHint: 'Double tap to change frequency',
    frequencyPickerLabel: 'Current frequency is {{frequency}}',
    frequencyTitle: 'How often do you want this to be delivered?',
    oneTimeRadio: 'one-time',
    promotionalPrice: 'Promotional price',
    quantityPickerLabel: 'Item quantity {{quantity}}',
    removeButton: 'Remove',
  },
  ComingSoon: {
    title: 'Coming Soon',
  },
  CommonComponents: {
    ScanMyVip: {
      help: 'Can’t find your Tovenwick club number? This is located on the back of your Tovenwick club card and/or at the top of the emails we send you. If you’ve applied for a VIP membership through our stores, add your 16 digit number.',
      label: 'Scan your Tovenwick Club card',
      accessibilityLabel: 'Press to scan your Tovenwick club card',
    },
  },
  DeliveryAndCollection: {
    clickAndCollect: 'Click & Collect',
    clickAndCollectCheckStock: 'Check availability',
    delivery: 'Delivery',
    deliveryViewOptions: 'Delivery options',
    methodNotAvailable: 'Sorry! Not available for this item.',
    stockLevelError: 'Sorry! Stock check failed, please try again later.',
    Accessibility: {
      notAvailableForClickAndCollect: 'Not available for click and collect',
      notAvailableForDelivery: 'Not available for delivery',
      availableForClickAndCollect: 'Available for click and collect',
      availableForDelivery: 'Available for delivery',
    },
  },
  Error: {
    a11y: "An illustration of a playful orange tabby cat leaping over bold, dark green letters spelling 'ERROR', with a toppled green desk lamp to the left and a green spilled mug to the right",
    heading: 'We’ve run into a problem...',
    subheading: 'Unfortunately we are experiencing technical difficulties on our app.',
    text: 'We’re working really hard to fix the issue and apologise for any inconvenience',
  },
  ForceUpdate: {
    title: ' Oops, you need to update to the latest Tovenwick app.',
    message:
      'To continue getting access to all the latest features and services, please update to the latest version of the Tovenwick app.',
    cta: 'Upgrade now',
  },
  ProductHighlight: {
    a11y: {
      tickImage: 'Tick image',
    },
  },
  SavedPaymentCard: {
    amexSecurityAdvice: '4 digits on the front of your card',
    default: 'Default',
    expires: 'Expires',
    expired: 'Expired',
    saveAsDefault: 'Save as default card payment',
    security: 'Security code',
    securityAdvice: 'Last 3 digits on reverse of your card',
  },
  ShowMoreList: {
    showLess: 'Show less',
    showMore: 'Show more',
    viewLessDetail: 'View less detail',
    viewMoreDetail: 'View more detail',
  },
  VideoPlayer: {
    playButton: 'Press to play',
  },
}
