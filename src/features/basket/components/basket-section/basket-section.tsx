import type { ReactNode } from 'react'

import {
  colours,
  columnOf,
  Icon,
  spacing,
  Stack,
  Text,
  View,
  type SpacingToken,
} from '@/components/design-system'

type BasketSectionProps = {
  /** "HealthPlan", "Tidewell" or "None". */
  itemType: string
  count?: number
  children?: ReactNode
  rounded?: boolean
  showCount?: boolean
  padding?: SpacingToken
}

const { brand, subscription, health, neutral } = colours
const oneTime = {
  title: 'one-time purchase',
  colour: brand.dark.value,
  ground: neutral.snow.value,
  icon: undefined,
}
const groups = {
  None: oneTime,
  Tidewell: {
    title: 'tidewell',
    colour: subscription.base.value,
    ground: subscription.light.value,
    icon: 'TidewellOutline',
  },
  HealthPlan: {
    title: 'Health Plan',
    colour: brand.dark.value,
    ground: health.base.value,
    icon: 'HealthPlanOutline',
  },
} as const

const countLabel = (count = 0) => (count === 1 ? '(1 item)' : count > 1 ? `(${count} items)` : '')

/** The panel around the basket lines that are bought the same way. */
export function BasketSection({
  itemType,
  count,
  children,
  rounded = false,
  showCount = true,
  padding = 'lg',
}: BasketSectionProps) {
  if (count === 0) return null
  const { title, colour, ground, icon } = Object.hasOwn(groups, itemType)
    ? groups[itemType as keyof typeof groups]
    : oneTime
  return (
    <View bgColor={ground} borderRadius={rounded ? 8 : 0} testID="basket-section-container">
      <View padding={padding} style={[columnOf('form'), { gap: spacing.sm }]}>
        <View row centerV justifyContent="space-between">
          <Stack horizontal centerV spacing="sm">
            {icon ? (
              <View width={16} center testID="basket-section-icon-wrapper">
                <Icon name={icon} height={16} color={colour} />
              </View>
            ) : null}
            <Text variant="subheading" medium color={colour}>
              {title}
            </Text>
          </Stack>
          {showCount ? (
            <Text variant="caption" regular color={colour}>
              {countLabel(count)}
            </Text>
          ) : null}
        </View>
        {children}
      </View>
    </View>
  )
}
