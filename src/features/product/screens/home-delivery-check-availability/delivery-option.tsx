/*
 * Draws one row for a delivery method, with its name, description and price, and an icon once its
 * availability is known. The caller supplies the finished texts and the verdict.
 */
import type { DeliveryType } from '@/api/contract/orders'
import { colours, Icon, Text, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

type DeliveryOptionProps = {
  method: DeliveryType
  heading: string
  /** May hold bold parts in `<b>`. */
  subheading: string
  price: string
  /**
   * False means availability isn't known yet, and available is then ignored.
   */
  showIcon: boolean
  available: boolean
}

/** One way of delivery: whether it reaches the address, and what it costs. */
export function DeliveryOption({
  method,
  heading,
  subheading,
  price,
  showIcon,
  available,
}: DeliveryOptionProps) {
  const { t } = useTranslation()
  // With showIcon false the state is 'unknown' even if available is true, so the spoken label
  // agrees with the missing icon.
  const state = showIcon ? (available ? 'available' : 'unavailable') : 'unknown'
  // The row is read out as one element with this label, so the label has to carry the state that
  // the icon shows by colour and shape.
  return (
    <View
      row
      fullWidth
      justifyContent="space-between"
      accessible
      accessibilityLabel={t(`Accessibility.homeDeliveryMethod.${state}`, { deliveryMethod: heading, price })}
    >
      <View maxWidth="70%">
        <View row centerV gap="sm">
          {showIcon ? (
            <Icon
              name={available ? 'TickCircleFill' : 'CrossCircleFill'}
              height={16}
              color={available ? colours.success.base.value : colours.error.base.value}
              testID={`${method}-availability-icon`}
            />
          ) : null}
          <Text bold>{heading}</Text>
        </View>
        <Text variant="legal" numberOfLines={2}>
          <Trans components={{ b: <Text variant="legal" bold /> }}>{subheading}</Trans>
        </Text>
      </View>
      <Text bold>{price}</Text>
    </View>
  )
}
