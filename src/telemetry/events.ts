/** The names under which API activity shows in the telemetry service. Reports are built on them: keep odd spellings. */
export const apiEvents = {
  PRODUCT_API_QUERY_STARTED: 'Product API query started',
  SEARCH_API_QUERY_STARTED: 'Search API query started',
  SEARCH_SUGGEST_API_QUERY_STARTED: 'Search suggest API query started',

  BASKET_ADD_DISCOUNT_CODE_API_QUERY_STARTED: 'Basket add discount code API query started',
  BASKET_ADD_ITEM_API_QUERY_STARTED: 'Basket add item API query started',
  BASKET_ADD_SUBSCRIPTION_ITEM_API_QUERY_STARTED: 'Basket add subscription item API query started',
  BASKET_COUNT_API_QUERY_STARTED: 'Basket count API query started',
  BASKET_DELETE_DISCOUNT_CODE_API_QUERY_STARTED: 'Basket delete discount code API query started',
  BASKET_GET_API_QUERY_STARTED: 'Basket get API query started',
  BASKET_GET_DISCOUNT_CODES_API_QUERY_STARTED: 'Basket get discount codes API query started',
  BASKET_CREATE_EMPTY_API_QUERY_STARTED: 'Basket create empty API query started',

  CHECKOUT_API_GET_ADDRESS: 'Checkout API get address query started',
  CHECKOUT_API_GET_ADDRESSES: 'Checkout API get addresses query started',
  CHECKOUT_API_GET_CHECKOUT: 'Checkout API get query started',
  CHECKOUT_API_GET_DELIVERY_DATES: 'Checkout get delivery dates API query started',
  CHECKOUT_API_GET_ORDER_CONFIRMATION_SUMMARY: 'Order API get order summary query started',
  CHECKOUT_API_GET_PAYMENT_CARDS: 'Customer API get payment cards query started',
  CHECKOUT_API_GET_PAYMENT_STATUS: 'Checkout get payment status API query started',
  CHECKOUT_API_GET_STORES: 'Checkout API get stores query started',
  CHECKOUT_API_PAYPAL_CAPTURE_PAYMENT: 'Checkout API paypal capture payment query started',
  CHECKOUT_API_PAYPAL_CREATE_ORDER: 'Checkout API paypal create order query started',

  DIAGNOSTICS_API_GET_MINIMUM_SUPPORTED_VERSION: 'Diagnostics get mobile minimum supported version started',

  ANIMATED_IMAGE_GET_HOME_GUEST: 'Animated image API get home guest query started',
  ANIMATED_IMAGE_GET_ORDER_CONF: 'Animated image API get order confirmation query started',
  ANIMATED_IMAGE_GET_SPLASH_SCREEN: 'Animated image API get splash screen query started',

  AUTH_API_CREATE_ECOMM_CUSTOMER: 'Authentication create Ecomm customer API started',
  ACCOUNT_API_GET_PET_TYPES: 'Account get pet types query started',
  ACCOUNT_API_GET_ORDER_HISTORY: 'Account API get order history query started',

  CUSTOMER_API_CHECK_TEMPORARY_PET_MATCHES_QUERY_STARTED:
    'Customer API check temporary pet matches query started',
  CUSTOMER_API_CREATE_CUSTOMER: 'Customer create customer API started',
  CUSTOMER_API_GET_CUSTOMER: 'Customer API get customer details query started',
  CUSTOMER_API_GET_PETS: 'Customer API get pets query started',
  CUSTOMER_API_REGISTER_PET: 'Customer API register pet mutation started',
  CUSTOMER_API_REGISTER_FOR_VIP_MUTATION_STARTED: 'Customer API register for VIP mutation started',
  CUSTOMER_DELETE_PET_API_QUERY_STARTED: 'Customer API delete pet mutation started',
  CUSTOMER_API_DELETE_PET_MICROCHIP: 'Customer API delete pet microchip mutation started',
  CUSTOMER_DELETE_PAYMENT_CARD_QUERY_STARTED: 'Customer API delete payment card mutation started',
  CUSTOMER_API_SAVE_BILLING_ADDRESS: 'Customer API save billing address mutation started',
  CUSTOMER_API_POST_PAYMENT_CARD: 'Customer API post payment card mutation started',
  CUSTOMER_API_GET_PET_IMAGE: 'Customer API get pet image query started',
  CUSTOMER_EDIT_ADDRESS_QUERY_STARTED: 'Customer API edit address mutation started',
  CUSTOMER_API_SET_PRIMARY_CARD: 'Customer API set primary card mutation started',
  CUSTOMER_API_REMOVE_DELIVERY_ADDRESS: 'Customer API remove delivery address started',
  CUSTOMER_API_UPDATE_LAST_LOGGED_IN: 'Customer API update last logged in',
  CUSTOMER_API_UPDATE_PET_MICROCHIP: 'Customer API update pet microchip mutation started',
  CUSTOMER_API_UPDATE_PET_WEIGHT: 'Customer API update pet weight mutation started',
  CUSTOMER_API_UPDATE_PREFERRED_PET_CARE_CENTRE_QUERY_STARTED:
    'Customer API update preferred Zavizar udivur mutation started',
  CUSTOMER_API_UPDATE_VIP_NUMBER: 'Customer API update VIP number mutation started',
  CUSTOMER_API_UPDATE_MARKETING_CONSENTS_QUERY_STARTED:
    'Customer API update marketing consents query started',
  CUSTOMER_API_GET_VIP_BARCODE: 'Customer API get barcode query started',
  CUSTOMER_API_GET_VIP_WALLETPASS: 'Customer API get walletpass query started',
  CUSTOMER_API_UPDATE_CHARITY_QUERY_STARTED: 'Customer API update charity mutation started',
  CUSTOMER_API_GET_LATEST_BASKET_QUERY_STARTED: 'Customer API get latest basket query started',
  CUSTOMER_API_DELETE_ACCOUNT: 'Customer API delete customer account mutation started',

  LOYALTY_API_GET_CHARITIES: 'Loyalty API get charities query started',

  PET_CARE_CENTRES_API_GET_PET_CENTRE_SEARCH_STARTED: 'Zavizar udivur API get pet centre search started',
  PET_CARE_CENTRES_API_GET_PET_CENTRE_QUERY_STARTED: 'Zavizar udivur API get pet centre query started',

  CONTENT_API_GET_ALL_BRANDS_QUERY_STARTED: 'Content API get all brands query started',
  CONTENT_API_GET_BOOKINGS_NAVIGATION_CONTENT_QUERY_STARTED:
    'Content API get bookings navigation content query started',
  CONTENT_API_GET_CHARITY_LIFELINE_SUPPORT_BANNER_CONTENT_STARTED:
    'Content API get charity lifeline support banner copy query started',
  CONTENT_API_GET_EXPLORE_MENU_QUERY_STARTED: 'Content API get explore menu query started',
  CONTENT_API_GET_GUEST_OFFERS_CONTENT_STARTED: 'Content API get guest offers content query started',
  CONTENT_API_GET_HERE_TO_HELP_QUERY_STARTED: 'Content API get Here to Help query Started',
  CONTENT_API_GET_ACCOUNT_REGISTRATTION_CONTENT_QUERY_STARTED:
    'Content API get account registration content query started',
  CONTENT_API_GET_MARKETING_PREFERENCES_CONTENT_QUERY_STARTED:
    'Content API get marketing preferences content query started',
  CONTENT_API_GET_MY_PETS_REGISTER_BANNER_CONTENT_STARTED:
    'Content API get my pets register banner copy query started',
  CONTENT_API_GET_OFFERS_CAROUSEL_QUERY_STARTED: 'Content API get offers banner carousel query started',
  CONTENT_API_GET_OFFER_CARD_CAROUSEL_CONTENT_STARTED:
    'Content API get offer card carusel content query started',
  CONTENT_API_GET_PET_CARE_CENTRE_EVENTS_BANNER_CONTENT_STARTED:
    'Content API get my pets Zavizar udivur events banner copy query started',
  CONTENT_API_GET_PET_INSURANCE_SUPPORT_BANNER_CONTENT_STARTED:
    'Content API get pet insurance support banner copy query started',
  CONTENT_API_GET_PET_TYPE_CONTENT_QUERY_STARTED: 'Content API get pet type content query started',
  CONTENT_API_GET_PETS_AREA_WELCOME_BANNER_CONTENT_STARTED:
    'Content API gets pets area welcome banner copy query started',
  CONTENT_API_GET_SUBSCRIPTION_BANNER_QUERY_STARTED:
    'Content API get subscription banner content query started',
  CONTENT_API_GET_SUPPORT_COMMON_QUESTIONS_QUERY_STARTED: 'CMS API get common questions query Started',
  CONTENT_API_GET_SUPPORT_CATEGORY_QUESTIONS_QUERY_STARTED:
    'CMS API get support category questions query Started',
  CONTENT_API_GET_SUPPORT_EMERGENCY_VET_HELP_QUERY_STARTED:
    'Content API get Emergency Vet Help query Started',
  CONTENT_API_GET_SUPPORT_HOME_OF_HELP_QUERY_STARTED: 'Content API get support home of help query Started',
  CONTENT_API_GET_TAP_TO_SCAN_COPY_QUERY_STARTED: 'Content API get tap to scan copy query started',
  CONTENT_API_GET_TERMS_AND_CONDITIONS_CONTENT: 'Content API get terms and conditions copy query started',
  CONTENT_API_GET_WELCOME_TO_TOVENWICK_CONTENT_STARTED:
    'Content API get welcome to tovenwick content query started',
  CONTENT_API_GET_WHATS_ON_OFFER_CONTENT_STARTED: 'Content API get whats on offer content query started',
  CONTENT_API_GET_LIVE_CHAT_CONTENT_STARTED: 'Content API get live chat content query started',
  CONTENT_API_GET_LIVE_CHAT_SERVICE_TIMES_STARTED:
    'Content API get live chat service times content query started',

  CMS_API_GET_CAROUSEL_CONTENT_QUERY_STARTED: 'CMS API get carousel content query started',
  CMS_API_GET_TOP_PRODUCTS_CONTENT_QUERY_STARTED: 'CMS API get top products content query started',
  CMS_API_GET_GUEST_OFFERS_QUERY_STARTED: 'CMS API get guest offers query started',
  CMS_API_GET_HOME_CONTENT_QUERY_STARTED: 'CMS API get home content query started',
  CMS_API_GET_MARKETING_CAROUSEL_CONTENT_QUERY_STARTED:
    'CMS API get marketing carousel content query started',
  CMS_API_GET_BANNER_CAROUSEL_CONTENT_QUERY_STARTED: 'CMS API get banner carousel content query started',
  CMS_API_GET_MORE_TO_EXPLORE_CONTENT_QUERY_STARTED: 'CMS API get more to explore content query started',
  CMS_API_GET_CATEGORY_FOOTER_CAROUSEL_CONTENT_QUERY_STARTED:
    'CMS API get category footer carousel content query started',
  CMS_API_GET_BRAND_CAROUSEL_CONTENT_QUERY_STARTED: 'CMS API get brand carousel content query started',
  CMS_API_GET_OFFER_BANNER_CONTENT_QUERY_STARTED: 'CMS API get offer banner content query started',
  CMS_API_GET_TOP_OFFER_CAROUSEL_CONTENT_QUERY_STARTED:
    'CMS API get top offer carousel content query started',
  CMS_API_GET_BRAND_CONTENT_QUERY_STARTED: 'CMS API get brand content query started',

  DELIVERY_OPTIONS_API_GET_FREE_DELIVERY_OPTIONS_QUERY_STARTED:
    'Delivery options API get free delivery options query started',

  PROMOTIONS_API_GET_DISCOUNTS: 'Promotions API get discounts query started',
  PROMOTIONS_API_GET_OFFERS: 'Promotions API get offers query started',
  PROMOTIONS_API_GET_BARCODE: 'Promotions API get barcode query started',
  PROMOTIONS_API_SET_VOUCHER_SEEN: 'Promotions API set voucher seen query started',

  COLLECTION_DATE_API_QUERY_STARTED: 'Collection date API query started',
  DELIVERY_PROMISE_API_QUERY_STARTED: 'Delivery promise API query started',
  STOCK_LEVEL_API_QUERY_STARTED: 'Stock level API query started',
  UNIFIED_STOCK_POSITION_STARTED: 'Unified stock position API query started',
  BATCH_UNIFIED_STOCK_POSITION_STARTED: 'Batch Unified stock position API query started',
  TRACKING_DETAILS_QUERY_STARTED: 'Tracking details API query started',

  ANALYTICS_API_POST_CORRELATION_SESSSION: 'Correlation session post query started',

  SUBSCRIPTION_API_CREATE_SUBSCRIPTION_BILLING_AGREEMENT:
    'Subscription API create subscription billing agreement query started',
  CREATE_SUBSCRIPTION_API_QUERY_STARTED: 'Create subscription API mutation started',
  UPDATE_SUBSCRIPTION_API_QUERY_STARTED: 'Update subscription API mutation started',
  GET_SUBSCRIPTIONS_API_QUERY_STARTED: 'Get subscriptions API query started',
  GET_SUBSCRIPTION_BY_ID_API_QUERY_STARTED: 'Get subscription by ID API query started',
  GET_UPCOMING_ORDER_API_QUERY_STARTED: 'Get upcoming order API query started',
  REMOVE_SUBSCRIPTION_ITEM_API_QUERY_STARTED: 'Remove subscription item API mutation started',
  DEACTIVATE_SUBSCRIPTION_API_QUERY_STARTED: 'Deactivate subscription API mutation started',
  UPDATE_SUBSCRIPTION_DELIVERY_DETAILS_API_QUERY_STARTED:
    'Update subscription delivery details API mutation started',
  UPDATE_SUBSCRIPTION_PAYMENT_DETAILS_API_QUERY_STARTED:
    'Update subscription payment details API mutation started',
  SKIP_NEXT_ORDER_API_QUERY_STARTED: 'Skip next order API mutation started',

  TEMPORARY_PET_API_CREATE_TEMPORARY_PET_MUTATION_STARTED:
    'Temporary pet API create temporary pet mutation started',
  TEMPORARY_PET_API_GET_TEMPORARY_PET_QUERY_STARTED: 'Temporary pet API get temporary pet query started',
} as const

/** Every group of events, in one record. */
export const events = { ...apiEvents }

export type EventKey = keyof typeof events
