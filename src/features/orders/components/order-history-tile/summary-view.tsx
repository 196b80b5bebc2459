import type { BasketLine } from '@/api/contract/basket'
import {
  AnimatedView,
  animationStyles,
  colours,
  ProductImage,
  spacing,
  Text,
  View,
} from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { groupLines, type OrderLinesProps } from './order-lines'
import { RepeatPanel } from './repeat-panel'

const mostShown = 3

/** Stands for the pictures that are left out. */
export function TruncatedImages({ count }: { count: number }) {
  const { t } = useTranslation()
  return (
    <View
      center
      width={30}
      height={70}
      borderRadius={4}
      bgColor={colours.brand.light.value}
      accessible
      accessibilityRole="text"
      accessibilityLabel={`${count} ${t('Orders.orderHistoryTile.a11y.truncatedImages')}`}
      testID="truncated-images"
    >
      <Text variant="caption" bold color={colours.brand.hover.value}>{`+${count}`}</Text>
    </View>
  )
}

const Images = ({ lines, testID }: { lines: BasketLine[]; testID?: string }) => (
  <AnimatedView
    {...animationStyles.fadeInFadeOut}
    testID={testID}
    style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}
  >
    {lines.slice(0, mostShown).map(({ basketItemId, baseProductId, imageUrl, name }, index) => (
      <View
        key={basketItemId || `${baseProductId} ${index}`}
        accessible
        accessibilityRole="image"
        accessibilityLabel={name}
      >
        <ProductImage uri={imageUrl} width={67} height={67} />
      </View>
    ))}
    {lines.length > mostShown ? <TruncatedImages count={lines.length - mostShown} /> : null}
  </AnimatedView>
)

const Framed = ({ lines }: { lines: BasketLine[] }) => (
  <View center padding="sm" borderRadius={8} bgColor={colours.neutral.white.value}>
    <Images lines={lines} />
  </View>
)

/** The lines as small pictures. */
export function SummaryView(order: OrderLinesProps) {
  const { oneTime, tidewell, healthPlan } = groupLines(order)
  return (
    <View padding="lg" gap="md">
      {oneTime.length > 0 ? <Images lines={oneTime} testID="order-history-item-images" /> : null}
      {tidewell.length > 0 ? (
        <RepeatPanel kind="tidewell">
          <Framed lines={tidewell} />
        </RepeatPanel>
      ) : null}
      {healthPlan.length > 0 ? (
        <RepeatPanel kind="healthPlan" testID="health-plan-order-summary">
          <Framed lines={healthPlan} />
        </RepeatPanel>
      ) : null}
    </View>
  )
}
