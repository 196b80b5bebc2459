/*
 * Lists the expected cost of the next order as rows of label and amount, from the quantity down to
 * the total. The amounts are taken from the order as they are and nothing is added up here; the
 * caller's `price` turns them into text.
 */
import type { UpcomingOrderDetails } from '@/api/contract/subscriptions'
import type { WithLists } from '@/api/contract/with-lists'
import { colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type TotalProps = { label: string; value: string; bold?: boolean; colour?: string }

/**
 * A colour also makes the row smaller: both texts become captions, but only the label is coloured.
 */
const Total = ({ label, value, bold = false, colour }: TotalProps) => (
  <View row justifyContent="space-between" gap="lg">
    <Text variant={colour ? 'caption' : undefined} bold={bold} color={colour}>
      {label}
    </Text>
    <Text variant={colour ? 'caption' : undefined} bold={bold}>
      {value}
    </Text>
  </View>
)

/**
 * The match is exact, and any other label gets the promotion colour.
 */
const colourOf = (label: string) =>
  (label === 'tidewell' ? colours.subscription : colours.promotion).base.value

type OrderTotalsProps = { order: WithLists<UpcomingOrderDetails>; price: (amount: number) => string }

/** What the next order is expected to cost. */
export function OrderTotals({ order, price }: OrderTotalsProps) {
  const { under } = useTranslation()
  const say = under('Account.UpcomingOrderScreen.NextDelivery')
  const { orderQuantity, discountTotal, discounts, deliveryCost } = order
  // A discount total of 0 hides the savings row and the single discounts with it. A delivery cost
  // of 0 or none reads as free. The quantity is singular for 1 only, so 0 gives "0 items". Code
  // and text together make the key, so two discounts may share one of them.
  return (
    <View gap="sm" testID="upcoming-order-totals">
      <Total
        label={say('quantityLabel')}
        value={`${orderQuantity} ${orderQuantity === 1 ? 'item' : 'items'}`}
      />
      <Total label={say('subtotalLabel')} value={price(order.estimatedSubTotal)} />
      {discountTotal ? (
        <>
          <Total label={say('estimatedSavingsLabel')} value={`- ${price(discountTotal)}`} />
          {discounts.map(({ code, discountDisplayText, value }) => (
            <Total
              key={`${code} ${discountDisplayText}`}
              label={discountDisplayText}
              value={`-${price(value)}`}
              colour={colourOf(discountDisplayText)}
            />
          ))}
        </>
      ) : null}
      <Total
        label={say('deliveryLabel')}
        value={deliveryCost ? price(deliveryCost) : say('freeDeliveryLabel')}
      />
      <Total label={say('totalLabel')} value={price(order.estimatedTotal)} bold />
    </View>
  )
}
