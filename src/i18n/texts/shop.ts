/**
 * Wording for finding and buying products: categories, search, filters, the small basket and the
 * product page with its delivery and subscription choices. This group is spread first into the
 * shared texts, so a group of the same top-level name in any of the later sets would replace the
 * one here entirely. Values arrive at lookup, so 'View ({{count}})' with count 12 reads 'View
 * (12)'. Several labels end in a space that separates them from what follows, so trimming them
 * changes the result. Key paths are matched by exact spelling: the group under Filters is A11y,
 * the one under ProductDetails a11y and the one under Search Ally.
 */
export const shopTexts = {
  Brand: {
    shopNow: 'Shop now',
    PromotionalSection: {
      a11y: {
        tileLabel: 'Press to filter carousel by {{title}}',
      },
    },
  },
  CategoryScreen: {
    topCategories: 'Top Categories',
    categories: 'Categories',
    offers: 'Offers',
    brandsYouWillLove: "Brands you'll love",
  },
  ExploreCategory: {
    categoryOffers: '{{categoryName}} offers',
  },
  ExploreNav: {
    brandsList: 'Brands A-Z',
    foodSubscriptions: 'Food subscriptions',
    shopByPet: 'Shop by pet',
    healthPlan: 'Health plan subscriptions',
  },
  Filters: {
    clearAllButtonLabel: 'Clear all',
    title: 'Filters',
    viewButtonLabel: 'View ({{count}})',
    A11y: {
      clearAllButton: 'Clear all filters',
      viewButton: 'View results',
    },
  },
  ProductLister: {
    footerTitle: 'More to explore',
  },
  RecommendedProducts: {
    signedInTitle: 'Recommended for you',
    signedOutTitle: 'Top products',
    noPetDefault: 'your pet',
  },
  Search: {
    productsButton: 'Products ({{count}})',
    multiplePromoOffers: 'Multiple offers available',
    resultsFor: 'Results for',
    Ally: {
      filter: 'Press to open filters',
    },
  },
  MiniBasket: {
    addedToBasket: 'Added to basket',
    viewBasket: 'View basket ({{basketCount}})',
  },
  ProductDetails: {
    addToBasket: 'Add to basket',
    additives: 'Additives',
    alternateShortDescription: 'What do I need to know?',
    calorieContent: 'Calculated Calorie Content: {{calorieContent}}',
    dimensions: 'Approximate Dimensions (Product)',
    features: 'Features:',
    howToUse: 'How to Use:',
    productCare: 'Product Care: ',
    productCode: 'Product code:',
    promotionalPrice: 'Promotional price - limited time',
    quantity: 'Quantity',
    recyclingAndWEEInformation: 'Recycling And WEEE Information: ',
    regulatoryInformation: 'Regulatory Information: ',
    suitableFor: 'Suitable for: ',
    unavailableToBuy: 'Unavailable to buy',
    warningsAndSafety: 'Warnings and Safety: ',
    pleaseSelectAFrequency: 'Please select a frequency',
    a11y: {
      aboutTheProduct: 'Product description',
      tidewell: 'Tidewell',
      featuresAndBenefits: 'Features and Benefits',
      itemQuantity: 'Item Quantity {{quantity}}',
      listOfProductHighlights: 'List of product highlights',
      oneTimePurchase: 'One time purchase',
      notSuitableFor: 'Not suitable for',
      productDimensions: 'Product Dimensions',
      productId: 'Product Id',
      suitableFor: 'Suitable for',
      by: 'by',
    },
    accordion: {
      aboutTheBrand: 'About the brand',
      careAndSafety: 'Care and safety',
      feedingGuide: 'Feeding guide',
      ingredients: 'Ingredients',
      instructions: 'Instructions',
      reviews: 'Reviews',
      sizeGuide: 'Size guide',
      specifications: 'Specifications',
      offerTermsAndConditions: 'Offer Terms & Conditions',
    },
    alerts: {
      outOfStock: 'This product is currently out of stock',
    },
    errors: {
      pleaseSelectVariant: 'Please select a {{label}}',
    },
    homeDelivery: {
      title: 'Delivery Options',
      subheading: 'Enter your postcode to check which delivery options are available for this product',
      healthPlanSubheading:
        'Your Health Plan item will arrive every month by Royal Mail in a letterbox friendly package, so you never have to worry about pets again.',
      postcodeWarning: 'Please enter a valid postcode',
    },
    clickAndCollect: {
      title: 'Click & Collect',
      checkAvailability: 'Check availability',
      alwaysFreeToCollect: 'It’s always free to collect in-store',
      collectAtTimeSuitsYou: 'Collect at a time when it suits you',
      reducedPackaging: 'Reduced packaging',
      locationInputIntroText:
        'Enter your postcode or location to check which stores have this product in stock',
    },
    purchaseFrequency: {
      title: 'Purchase Frequency',
      heading: 'You have selected one-time purchase.',
      switchToTidewell:
        'Why not switch to our flexible <HighlightedText>tidewell</HighlightedText> subscription and save 5% on your order?',
      findOutMore: 'Find out more',
      deliveryFrequency: 'How often do you want this to be delivered?',
    },
    tidewellExistingCustomer: {
      title: 'Already have an tidewell plan?',
      a11y: {
        signInHint: 'Navigates to the sign in page',
      },
    },
    tidewellPromotionDescription: {
      description:
        'This promotional price means that the tidewell price of {{tidewellBase}} has been matched to {{promotionBase}} for a <Bold>limited time only.</Bold>',
      showMoreButton: 'Promotional price explained',
    },
    tidewellPromotion: {
      description:
        '<Bold>Post-promotional price for tidewell:</Bold> This will be <Bold>{{tidewellBase}}</Bold> (5% off the one-time price {{base}}).',
    },
  },
}
