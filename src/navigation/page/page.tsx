import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { use, useMemo, type ReactNode } from 'react'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

import { colours, View } from '@/components/design-system'

/**
 * The box of one screen below its header: what lies over the screen ends there. Without a tab bar beneath, it keeps
 * clear of the system's own, and nothing inside need do that again.
 */
export function Page({ children }: { name: string; children: ReactNode }) {
  const insets = useSafeAreaInsets()
  const hasTabBar = use(BottomTabBarHeightContext) !== undefined
  const insetsInside = useMemo(() => ({ ...insets, bottom: 0 }), [insets])
  return (
    <View flex>
      <SafeAreaInsetsContext value={insetsInside}>{children}</SafeAreaInsetsContext>
      {hasTabBar ? null : <View height={insets.bottom} bgColor={colours.neutral.white.value} />}
    </View>
  )
}

export const SkipLink = () => null
