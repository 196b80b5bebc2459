import type { ComponentType } from 'react'
import { ActivityIndicator } from 'react-native'

import { colours, latePart, View } from '@/components/design-system'
import { loadLateTexts } from '@/i18n/late-texts'

export type ScreenComponent = ComponentType & { loadAhead?: () => Promise<unknown> }

export const Loading = () => (
  <View flex center bgColor={colours.neutral.white.value}>
    <ActivityIndicator color={colours.brand.base.value} accessibilityLabel="Loading" />
  </View>
)

/**
 * A screen whose code loads when it is first opened. The navigators hand each screen its own route, which this can't
 * know: a screen types its `route` and `navigation` itself.
 */
export const lateScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  latePart(
    async () => {
      const [Screen] = await Promise.all([load(), loadLateTexts()])
      return Screen
    },
    () => <Loading />,
  ) as ScreenComponent
