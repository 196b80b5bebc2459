import { useAppSelector } from '@/store/hooks'

/** For whom the page is: another value after each sign-in and each sign-out, which empties the store of all that was read. */
export const useAudience = () =>
  useAppSelector(({ auth }) => `${auth.departures} ${auth.authResult !== null}`)
