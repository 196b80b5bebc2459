import { config } from './index'
import { server } from './server'

/** Where the documents and outside pages that the app links to are kept. */
const documents = process.env.EXPO_PUBLIC_DOCUMENTS_URL || `${config.CDN_BASE_URL}documents/`
const insurer = process.env.EXPO_PUBLIC_PETPLAN_URL || `${config.WEB_BASE_URL}petplan/`
const community = process.env.EXPO_PUBLIC_COMMUNITY_URL || `${config.WEB_BASE_URL}community/`
const salons = process.env.EXPO_PUBLIC_CLIPWELL_URL || `${config.WEB_BASE_URL}clipwell/`

export const CLAIM_FORM_VET_FEES = `${documents}claim-form-vet-fees.pdf`
export const CLAIM_FORM_DEATH = `${documents}claim-form-death.pdf`
export const CLAIM_FORM_LOSS = `${documents}claim-form-loss.pdf`
export const CLAIM_FORM_BOARDING_FEES = `${documents}claim-form-boarding-fees.pdf`
export const CLAIM_FORM_HOLIDAY_CANCELLATION = `${documents}claim-form-holiday-cancellation.pdf`
export const CLAIM_FORM_PET_TRAVEL = `${documents}claim-form-pet-travel.pdf`
export const CLAIM_FORM_PRE_AUTHORISATION = `${documents}claim-form-pre-authorisation.pdf`
export const POLICY_CLASSIC = `${documents}policy-classic.pdf`
export const POLICY_PREMIER_CAT_AND_DOG = `${documents}policy-premier-cat-and-dog.pdf`
export const POLICY_RABBIT = `${documents}policy-rabbit.pdf`

// The empty keys are the ones in which the insurer's analytics hands a visit from site to site.
export const LINK_TO_PETPLAN_QUOTE = `${insurer}step-1?campaign=tovenwick&petPlan_source=tovenwick&petPlan_medium=app&petPlan_campaign=get-a-quote&partner=tovenwick&_gl=&_ga=&_gac=`
export const LINK_TO_PETPLAN_TERMS = `${insurer}terms-conditions/?_gl=&_ga=`

export const LINK_TO_BEAVER_SCOUT_WORKSHOP = `${community}events/the-scouting-association/beaver-scout-animal-friend-workshop/`
export const LINK_TO_CUB_SCOUT_WORKSHOP = `${community}events/the-scouting-association/cub-scout-animal-carer-workshop/`
export const LINK_TO_CHILD_WORKSHOP = `${community}events/child-workshop/`
export const LINK_TO_PUPPY_CLASSES = `${community}events/classes/`
export const LINK_TO_CLIPWELL = `${salons}selector`

/** Where PayPal sends a shopper who has approved the payment, or has not. */
const paypalReturns = process.env.EXPO_PUBLIC_PAYPAL_RETURN_BASE_URL || `${server}/web`
export const PAYPAL_RETURN_URL = `${paypalReturns}/returnUrl`
export const PAYPAL_CANCEL_URL = `${paypalReturns}/cancelUrl`

/** The web shop's name, as customers know it. */
export const WEB_SHOP = 'tovenwick.com'
export const STORES_PHONE_NUMBER = '0808 157 0140'
export const PHONE_NUMBER_PETPLAN = '0808 157 0190'
export const PETPLAN_QUOTES_PHONE_NUMBER = '0808 157 0191'

/** Where carriers, and the retailer itself, tell how far an order has come. */
export const DPD_TRACKING_URL = process.env.EXPO_PUBLIC_DPD_TRACKING_URL || `${config.WEB_BASE_URL}dpd/`
export const EVRI_TRACKING_URL = process.env.EXPO_PUBLIC_EVRI_TRACKING_URL || `${config.WEB_BASE_URL}evri/`
export const PANTHER_TRACKING_URL =
  process.env.EXPO_PUBLIC_PANTHER_TRACKING_URL || `${config.WEB_BASE_URL}panther/`
export const ORDER_TRACKING_URL =
  process.env.EXPO_PUBLIC_ORDER_TRACKING_URL || `${config.WEB_BASE_URL}order-tracking`
