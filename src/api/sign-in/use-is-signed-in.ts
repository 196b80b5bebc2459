import { useAppSelector } from '@/store/hooks'

export const useIsSignedIn = () => useAppSelector((state) => Boolean(state.auth.authResult))
