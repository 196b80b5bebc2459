import type { ReactNode, Ref } from 'react'
import { ScrollView, type ScrollViewInstance } from 'react-native'

import { colours, spacing, View } from '@/components/design-system'

type PlanPageProps = { ref?: Ref<ScrollViewInstance>; testID: string; children: ReactNode }

/** The frame of the screens about one plan. */
export const PlanPage = ({ ref, testID, children }: PlanPageProps) => (
  <ScrollView
    ref={ref}
    testID={testID}
    keyboardShouldPersistTaps="handled"
    style={{ flex: 1, backgroundColor: colours.neutral.white.value }}
    contentContainerStyle={{ paddingBottom: spacing.mega }}
  >
    <View column="form" padding="lg" gap="lg">
      {children}
    </View>
  </ScrollView>
)
