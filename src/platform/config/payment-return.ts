import { server } from './server'

/** A web view is watched for these addresses, whose pages nobody gets to see. */
export const paymentReturn = process.env.EXPO_PUBLIC_PAYPAL_RETURN_BASE_URL || `${server}/web`
/** The bank's page ends at its own base address. */
export const challengeReturn = ''
