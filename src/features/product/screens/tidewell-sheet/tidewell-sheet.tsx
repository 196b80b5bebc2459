import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { Stack, Text } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

const points = ['Add', 'Update', 'Plan'] as const
const steps = [1, 2, 3, 4, 5] as const

/** What repeat delivery is and how it is set up. */
export function TidewellSheet() {
  const { under } = useTranslation()
  const say = under('Tidewell.MoreInfo')
  return (
    <BottomSheet id="tidewell-sheet" header={{ title: say('Title') }} snapPoint={85}>
      <ScrollView contentContainerStyle={{ paddingBottom: 150 }}>
        <Stack spacing="lg" paddingHorizontal="mega">
          <Text>
            <Trans i18nKey="Tidewell.MoreInfo.Description" components={{ Bold: <Text bold /> }} />
          </Text>
          <Text>{say('Subtitle')}</Text>
          <Stack spacing="sm" testID="tidewell-bullet-points">
            {points.map((point) => (
              <Text key={point}>{say(`BulletPoints.${point}`)}</Text>
            ))}
          </Stack>
          <Text bold>{say('HowDoesItWork')}</Text>
          <Text>{say('FollowTheSteps')}</Text>
          <Stack spacing="tiny" testID="tidewell-steps">
            {steps.map((step) => (
              <Text key={step}>{say(`Steps.${step}`)}</Text>
            ))}
          </Stack>
        </Stack>
      </ScrollView>
    </BottomSheet>
  )
}
