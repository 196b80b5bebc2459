import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The space that keeps a screen's end clear of the device's own controls, or the given one where it has none. */
export const useInsetsOrFallbackBottomPadding = (fallback: number) => useSafeAreaInsets().bottom || fallback
