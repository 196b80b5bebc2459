import type { ReactNode } from 'react'

import { colours, Icon, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

const looks = {
  tidewell: {
    iconName: 'TidewellOutline',
    colour: colours.subscription.base.value,
    background: colours.subscription.light.value,
  },
  healthPlan: {
    iconName: 'HealthPlanOutline',
    colour: colours.neutral.black.value,
    background: colours.health.base.value,
  },
} as const

type RepeatPanelProps = { kind: keyof typeof looks; testID?: string; children: ReactNode }

/** The coloured frame of lines that come again. */
export function RepeatPanel({ kind, testID, children }: RepeatPanelProps) {
  const { t } = useTranslation()
  const { iconName, colour, background } = looks[kind]
  return (
    <View padding="md" borderRadius={8} bgColor={background} testID={testID} gap="sm">
      <View row centerV gap="sm">
        <Icon name={iconName} height={16} width={16} color={colour} />
        <Text variant="caption" bold color={colour}>
          {t(`Orders.orderHistoryTile.${kind}`)}
        </Text>
      </View>
      {children}
    </View>
  )
}
