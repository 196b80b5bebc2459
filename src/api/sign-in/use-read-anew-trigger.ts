import { useAppSelector } from '@/store/hooks'

/**
 * For an effect that reads: another value after each sign-in, and each time that the store has forgotten what was read.
 * That also happens to a guest, when a sign-in from before turns out to have ended.
 */
export const useReadAnewTrigger = () =>
  useAppSelector(({ auth }) => `${auth.authResult ? 'member' : 'guest'} ${auth.timesForgotten}`)
