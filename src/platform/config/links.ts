import { config } from './index'
import { paymentReturn } from './payment-return'

const community = process.env.EXPO_PUBLIC_COMMUNITY_URL || `${config.WEB_BASE_URL}community/`
const salons = process.env.EXPO_PUBLIC_CLIPWELL_URL || `${config.WEB_BASE_URL}clipwell/`

export const LINK_TO_BEAVER_SCOUT_WORKSHOP = `${community}events/the-scouting-association/beaver-scout-animal-friend-workshop/`
export const LINK_TO_CUB_SCOUT_WORKSHOP = `${community}events/the-scouting-association/cub-scout-animal-carer-workshop/`
export const LINK_TO_CHILD_WORKSHOP = `${community}events/child-workshop/`
export const LINK_TO_PUPPY_CLASSES = `${community}events/classes/`
export const LINK_TO_CLIPWELL = `${salons}selector`
export const LINK_TO_GROOMING_BOOKING = `${salons}login`

/** Where PayPal sends a shopper who has approved the payment, or has not. */
export const PAYPAL_RETURN_URL = `${paymentReturn}/returnUrl`
export const PAYPAL_CANCEL_URL = `${paymentReturn}/cancelUrl`

const media = process.env.EXPO_PUBLIC_MEDIA_BASE_URL || config.CDN_BASE_URL

/** The picture on every voucher. */
export const VOUCHER_PLACEHOLDER_IMAGE_URI = `${media}Content/generic-media/tovenwick-club-card-with-paw-1.png`

/** The adviser who speaks in the sign-up for a health plan. */
export const ADVISER_IMAGE_URI = `${config.CDN_BASE_URL}images/${process.env.EXPO_PUBLIC_ADVISER_IMAGE || 'health-plan/adviser.png'}`

/** The web shop's name, as customers know it. */
export const WEB_SHOP = 'tovenwick.com'
export const STORES_PHONE_NUMBER = '0808 157 0140'
/** Where carriers, and the retailer itself, tell how far an order has come. */
export const DPD_TRACKING_URL = process.env.EXPO_PUBLIC_DPD_TRACKING_URL || `${config.WEB_BASE_URL}dpd/`
export const EVRI_TRACKING_URL = process.env.EXPO_PUBLIC_EVRI_TRACKING_URL || `${config.WEB_BASE_URL}evri/`
export const PANTHER_TRACKING_URL =
  process.env.EXPO_PUBLIC_PANTHER_TRACKING_URL || `${config.WEB_BASE_URL}panther/`
export const ORDER_TRACKING_URL =
  process.env.EXPO_PUBLIC_ORDER_TRACKING_URL || `${config.WEB_BASE_URL}order-tracking`
