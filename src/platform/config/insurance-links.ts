import { config } from './index'

const insurer = process.env.EXPO_PUBLIC_PETPLAN_URL || `${config.WEB_BASE_URL}petplan/`
/** Where the insurer's customers sign in: a site of its own. */
const insurerSignIn = process.env.EXPO_PUBLIC_PETPLAN_SIGN_IN_URL || `${config.WEB_BASE_URL}my-petplan/`
/** Where the documents and outside pages that the app links to are kept. */
const documents = process.env.EXPO_PUBLIC_DOCUMENTS_URL || `${config.CDN_BASE_URL}documents/`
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
export const LINK_TO_PETPLAN_CUSTOMERS = `${insurer}existing-customers/`
export const LINK_TO_PETPLAN_REGISTRATION = `${insurerSignIn}register`

/** Where the insurer's customers are asked for their opinion. */
export const REVIEWS_URL = process.env.EXPO_PUBLIC_REVIEWS_URL || `${config.WEB_BASE_URL}reviews/`

export const PHONE_NUMBER_PETPLAN = '0808 157 0190'
export const PETPLAN_QUOTES_PHONE_NUMBER = '0808 157 0191'
export const PETPLAN_BUY_PHONE_NUMBER = '0808 157 0191'
export const PETPLAN_RENEW_PHONE_NUMBER = '0808 157 0192'

/** What the references of the two kinds of insurance policy begin with, and where their holders write to. */
export const PETPLAN_REFERENCE = 'PPLN'
export const TOVENWICK_REFERENCE = 'TVNW'
export const PETPLAN_ADDRESS = 'Petplan\nPO Box 1420\nHarrowmere\nHM1 4PP'
export const TOVENWICK_INSURANCE_ADDRESS = 'Tovenwick Pet Insurance\nPO Box 1420\nHarrowmere\nHM1 4PP'
