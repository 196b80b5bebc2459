/*
 * Shows a fixed bottom sheet about the health plan: its benefits, then the steps to set it up. It
 * takes no props and holds no state; the words come from the translations.
 */
import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { Stack, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/**
 * Drives both lists, giving benefits.1 to benefits.4 and Steps.1 to Steps.4. A fifth number would
 * need a new text in each.
 */
const numbers = [1, 2, 3, 4] as const

/** What a health plan is and how it is set up. */
export function HealthPlanInfoSheet() {
  const { under } = useTranslation()
  // Puts HealthPlan.MoreInfoSheet before each key, so say('title') reads
  // HealthPlan.MoreInfoSheet.title.
  const say = under('HealthPlan.MoreInfoSheet')
  return (
    <BottomSheet id="health-plan-info-sheet" header={{ title: say('title') }} snapPoint={85}>
      <ScrollView contentContainerStyle={{ paddingBottom: 150 }}>
        <Stack spacing="lg" paddingHorizontal="mega">
          <Text>{say('subtitle')}</Text>
          <Text>{say('benefits.title')}</Text>
          <Stack spacing="sm" testID="health-plan-bullet-points">
            {numbers.map((number) => (
              <Text key={number}>{say(`benefits.${number}`)}</Text>
            ))}
          </Stack>
          <Text bold>{say('HowItWorks.title')}</Text>
          <Text>{say('HowItWorks.followTheseSteps')}</Text>
          <Stack spacing="tiny" testID="health-plan-info-steps">
            {numbers.map((number) => (
              <Text key={number}>{say(`Steps.${number}`)}</Text>
            ))}
          </Stack>
        </Stack>
      </ScrollView>
    </BottomSheet>
  )
}
