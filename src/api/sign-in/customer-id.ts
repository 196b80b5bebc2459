import type { AuthResult } from '@/platform/sign-in/types'

/** The app reads the customer's id from one claim, whichever of the two the policy filled. */
export const withCustomerId = (result: AuthResult): AuthResult => {
  const { claims } = result.account
  if (!claims.globalCustomerId) return result
  const extended = { ...claims, extension_GlobalCustomerId: claims.globalCustomerId }
  return { ...result, account: { ...result.account, claims: extended } }
}

type AuthSnapshot = { authResult: AuthResult | null; b2cInstance: string }

/** Somebody signed in or out, or the configuration changed: a result asked for before must not be stored. */
export const hasMovedOn = (before: AuthSnapshot, now: AuthSnapshot) =>
  before.authResult !== now.authResult || before.b2cInstance !== now.b2cInstance
