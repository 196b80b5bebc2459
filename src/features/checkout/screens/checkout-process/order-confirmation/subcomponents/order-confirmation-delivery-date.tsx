import type { ReactNode } from 'react'

import type { OrderConfirmationSummary } from '@/api/contract/checkout'
import { colours, ProductImage, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type OrderConfirmationDeliveryDateProps = {
  orderSummaryData?: OrderConfirmationSummary | undefined
  isClickAndCollect: boolean
}

const tile = 71
const shown = 3
const positions = ['first item', 'second item', 'third item']

const Tile = ({ children, ...props }: { children?: ReactNode; label?: string; testID?: string }) => (
  <View
    center
    width={tile}
    height={tile}
    borderRadius={8}
    borderWidth={1}
    borderColor={colours.neutral.smoke.value}
    testID={props.testID}
    {...(props.label && { accessible: true, role: 'img', accessibilityLabel: props.label })}
  >
    {children}
  </View>
)

/** When the order comes, or can be collected, over the first of its products. */
export function OrderConfirmationDeliveryDate({
  orderSummaryData: order,
  isClickAndCollect,
}: OrderConfirmationDeliveryDateProps) {
  const { t } = useTranslation()
  const items = order?.items ?? []
  const remainingItems = items.length - shown
  const date = isClickAndCollect ? order?.earliestClickAndCollectDate : order?.deliveredByDate
  return (
    <Stack
      spacing="xl"
      padding="xl"
      borderRadius={16}
      bgColor={colours.neutral.white.value}
      borderWidth={1}
      borderColor={colours.neutral.smoke.value}
    >
      <Stack spacing="xs">
        <Text textAlign="center">
          {isClickAndCollect
            ? t('OrderConfirmation.yourOrderWillBeReadyToCollectLabel', { storeName: order?.storeName ?? '' })
            : t('OrderConfirmation.yourOrderWillBeDeliveredByLabel')}
        </Text>
        <Text variant="subheading" bold textAlign="center" testID="order-confirmation-delivery-date">
          {date ?? ''}
        </Text>
      </Stack>
      <View row center gap="sm">
        {order ? (
          items.slice(0, shown).map(({ basketItemId, imageUrl, name }, index) => (
            <Tile key={basketItemId} label={`product image of ${name || positions[index]}`}>
              <ProductImage uri={imageUrl} width={tile - 10} height={tile - 10} />
            </Tile>
          ))
        ) : (
          <Tile />
        )}
        {remainingItems > 0 ? (
          <Tile testID="remaining-items-count">
            <Text variant="subheading" bold>{`+${remainingItems}`}</Text>
          </Tile>
        ) : null}
      </View>
      <Text variant="legal" textAlign="center">
        {isClickAndCollect
          ? t('OrderConfirmation.storeHoursPrefix') +
            t('OrderConfirmation.storeHoursLabel') +
            t('OrderConfirmation.storeHoursSuffix')
          : t('OrderConfirmation.homeDeliveryOrderUpdatesLabel')}
      </Text>
    </Stack>
  )
}
