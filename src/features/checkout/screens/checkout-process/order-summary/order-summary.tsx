import {
  Button,
  colours,
  columnWidths,
  Expandable,
  ExpandableContent,
  ExpandableHeader,
  formatPrice,
  Icon,
  Stack,
  Text,
  View,
} from '@/components/design-system'
import { PricingSummary } from '@/features/basket/components/pricing-summary/pricing-summary'
import { locale } from '@/i18n/i18n'

import { SummaryLines } from './summary-lines'
import { useOrderSummary } from './use-order-summary'

const { neutral, brand } = colours
const dividerHeight = 24

/** What is bought and what it costs, folded away under the amount to pay. */
export function OrderSummary() {
  const { t, basketData, checkoutData, expanded, ...summary } = useOrderSummary()
  const total = summary.totalPrice === undefined ? '' : formatPrice(locale, summary.totalPrice)
  return (
    <View fullWidth zIndex={1} marginBottom={-10}>
      <View absolute top={0} bottom={dividerHeight} left={0} right={0} bgColor={neutral.white.value} />
      <Expandable
        expanded={expanded}
        fullWidth
        maxWidth={columnWidths.form}
        alignSelf="center"
        paddingHorizontal="lg"
      >
        <ExpandableHeader onPress={summary.toggleExpandedState} testID="order-summary-basket-header">
          <View row centerV justifyContent="space-between" minHeight={52} gap="md">
            <View row centerV wrap flexS columnGap="xs">
              <Text bold>{t('OrderSummary.totalPrice', { totalPrice: total })}</Text>
              <Text variant="caption">{`(${summary.renderItemText()})`}</Text>
            </View>
            <View row centerV gap="sm">
              <Text variant="caption">{t('OrderConfirmation.orderSummary')}</Text>
              <View testID="order-summary-chevron">
                <Icon
                  name={expanded ? 'ChevronUpOutline' : 'ChevronDownOutline'}
                  width={18}
                  color={brand.dark.value}
                />
              </View>
            </View>
          </View>
        </ExpandableHeader>
        <ExpandableContent>
          <Stack spacing="lg" paddingTop="md" paddingBottom="sm">
            <SummaryLines lines={basketData?.items ?? []} />
            <Button theme="white" label={t('OrderSummary.editBasket')} onPress={summary.navigateToBasket} />
            {checkoutData || summary.isFetching ? (
              <PricingSummary
                totalPrice={summary.totalPrice ?? 0}
                subtotalPrice={summary.subtotalPrice ?? 0}
                {...(basketData && { discounts: basketData.discounts, discountedItems: basketData.items })}
                {...(summary.deliveryDate && { deliveryDate: summary.deliveryDate })}
                {...(summary.deliveryPrice !== undefined && { deliveryPrice: summary.deliveryPrice })}
                isClickAndCollect={checkoutData?.deliveryMethod === 'ClickAndCollect'}
                isFetching={summary.isFetching}
              />
            ) : null}
          </Stack>
        </ExpandableContent>
      </Expandable>
      <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
        <Icon name="TailDivider" width="100%" height={dividerHeight} stretched color={neutral.white.value} />
      </View>
    </View>
  )
}
