import { useAppSelector } from '@/store/hooks'

import { AnimatedSpinner } from '../design-system'

/** Covers the whole app while some feature asks for it. */
export const LoadingSpinnerOverlay = () =>
  useAppSelector((state) => state.global.showLoadingScreen) ? <AnimatedSpinner /> : null
