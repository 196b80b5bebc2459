export const basketTexts = {
  Basket: {
    applyDiscountTip: 'Please note codes are case sensitive',
    continueToCheckout: 'Continue to checkout',
    continueShopping: 'Continue shopping',
    discountInputLabel: 'Enter code',
    discountsTitle: 'Savings',
    subtotalLabel: 'Basket subtotal',
    signInOrSignUp: 'Sign in or sign up',
    yourBasketIsEmpty: 'Your basket is empty.',
    signUpStartSaving: 'Sign up. Start saving.',
    myTovenwickClubVouchersAvailable: 'You’ve got vouchers available',
    myTovenwickClubVouchersEmpty: 'You’ve got offers available',
    myTovenwickClubVouchersButton: 'View',
    myTovenwickClubVoucherUnqualified:
      'Tovenwick Club voucher has been applied. This voucher has not qualified as there are no qualifying items in the basket',
    frequencyPickerDefault: 'Please select',
    healthPlanDisclaimer:
      'The quantity of the treatments cannot be amended as this has been carefully assessed based on the information provided.',
    A11y: {
      emptyBasketButton: 'Navigate to Home screen',
      emptyBasketImage: 'Illustration of a gray cat interacting with a green empty shopping basket.',
      removeDiscountCode: 'Remove discount code',
      removeFromBasket: 'Press to remove {{productName}} from your basket',
    },
    Alert: {
      basketDiscountText: '{{discountDisplayText}} was applied',
      createCheckoutFailure: 'Creating checkout failed',
      removeDiscountCodeFailure: 'Remove discount code failed',
      removeItemFromBasketFailure: 'Removing item from basket failed',
      removeItemFromBasketSuccess: 'Removed item from your basket',
      updateFrequencyFailure: 'Updating item frequency failed',
      updateItemTypeFailure: 'Updating item type failed',
      updateQuantityFailure: 'Updating item quantity failed',
    },
    BasketDelivery: {
      basketDeliveryMethodRequired:
        'Some of the items in your basket may have limited stock. Please select Click & Collect or Delivery to see availability.',
      limitedDelivery:
        'Sorry, we have limited stock on some of your items, please reduce quantities to continue.',
      limitedStore:
        'Sorry, {{storeName}} has limited stock on some of your items, please reduce quantities to continue.',
      outOfStockStore: 'An item in your basket is out of stock in {{storeName}}, please remove to continue.',
      outOfStockDelivery: 'An item in your basket is out of stock for delivery, please remove to continue.',
      checkoutNowStore: 'Checkout now to collect from {{storeName}}.',
      checkoutNowDeliver: 'Checkout now to proceed.',
    },
    RemovedHealthPlanItemsAlert: {
      description:
        'We’re sorry for removing your pets health plans. Here are the links to the health plan products for you to re-add them.',
    },
    Warnings: {
      emptyDiscountCodeFailure: 'Discount code required',
      limited: 'Sorry, we have limited stock on some of your items, please reduce quantities to continue.',
      outOfStock: 'Sorry, some items in your basket are no longer in stock, please remove them to continue.',
    },
    Stock: {
      errorButtonLabel: 'Go to error(s)',
      limitedTitle: 'Action required',
      limitedMessage: 'Limited stock',
      limitedPrompt:
        'We only have {{availableQuantity}} of these in stock, please reduce your quantity to continue.',
      outOfStockTitle: 'Out of stock',
      outOfStockMessage: 'Please remove to continue',
    },
    deleteDiscountModal: {
      cancelText: 'No',
      confirmText: 'Yes',
      message: 'By removing the discount code you could be missing out on savings',
      voucherMessage: 'By removing the voucher you could be missing out on savings',
      title: 'Are you sure?',
    },
  },
  BasketBanner: {
    clickAndCollectUnavailable: 'Some item(s) in your basket aren’t eligible for Click & Collect',
    freeClickAndCollect: 'Free Click & Collect',
    freeToCollectInStore: 'It’s always <b>free</b> to collect in-store',
    standardDeliveryMessage: 'Spend <b>{{remaining}}</b> to get free standard delivery',
    standardDeliveryTitle: 'Free Standard Delivery',
    notAvailable: 'Not available for your current basket.',
    yourBasketQualifies: 'Your basket qualifies for free delivery',
  },
  BasketHeader: {
    yourBasket: 'Your basket',
    yourBasketContains: 'Your basket contains {{nrOfItems}} items',
  },
  PricingBreakdown: {
    'click&Collect': 'Click & Collect',
    deliveryLabel: 'Delivery',
    deliveryPrice: '{{deliveryPrice}}',
    free: 'Free',
    orderTotalPaid: 'Total paid',
    orderTotalToPay: 'Total to pay',
    subtotalLabel: 'Basket subtotal',
    subtotalPrice: '{{subtotalPrice}}',
    totalPrice: '{{totalPrice}}',
  },
}
