import type { RootState } from '@/app/store'
import { quietTime } from '@/platform/quiet-time'

type PersistedState = RootState & { _persist?: { rehydrated: boolean } }

/** A member who was here before is being signed in again at this moment: they are no guest, however long it takes. */
export const selectIsReturning = ({ auth, customer }: RootState) =>
  customer.isMember && !auth.authResult && !auth.hasInitialized

/** Certainly nobody's page but a guest's. */
export const selectIsGuest = (state: RootState) => !state.auth.authResult && !selectIsReturning(state)

/** As long as it may keep a page waiting: once it is late, going on as a guest is a choice. */
export const selectIsAwaited = (state: RootState) => selectIsReturning(state) && !state.auth.isLate

/** Signed in, and led on by nobody: a sign-in that is still under way says itself where it leads. */
export const selectHasSignedIn = ({ auth }: RootState) => Boolean(auth.authResult) && !auth.isSigningIn

export const selectMemberId = ({ auth, customer }: RootState) =>
  auth.authResult ? customer.customerId : null

const turn = 100

/**
 * Resolves once it is certain who acts, a guest or a signed-in member. Without the sign-in service it waits, or gives
 * false once the patience (in milliseconds) of whoever asks has ended.
 */
export const whenShopperIsKnown = async (getState: () => RootState, patience = Infinity) => {
  const isUnknown = (state: PersistedState) =>
    state._persist?.rehydrated === false || selectIsReturning(state)
  for (let waited = 0; isUnknown(getState()); waited += turn) {
    if (waited >= patience) return false
    await quietTime(turn)
  }
  return true
}
