import type { UpcomingOrderSummary } from '@/api/contract/subscriptions'
import { colours, formatPrice, Image, Text, TextLink, View } from '@/components/design-system'
import { locale } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

type UpcomingOrderProps = { order: UpcomingOrderSummary; subscriptionId: string }

const Line = ({ label, value }: { label: string; value: string }) => (
  <Text variant="caption">
    {`${label} `}
    <Text variant="caption" bold>
      {value}
    </Text>
  </Text>
)

/** When a plan's next order comes and what it will cost. */
export function UpcomingOrder({ order, subscriptionId }: UpcomingOrderProps) {
  const { under } = useTranslation()
  const open = useOpen()
  const say = under('Account.petcarePlans.UpcomingOrders')
  const method = order.deliveryMethod === 'HomeDelivery' ? 'homeDelivery' : 'clickAndCollect'
  return (
    <View gap="md">
      <Text type="brand" variant="subheading">
        {say('title')}
      </Text>
      <View maxWidth={280} overflow="hidden" borderRadius={8}>
        <View
          row
          centerV
          justifyContent="space-between"
          padding="md"
          bgColor={colours.flavours.beige.value}
          gap="sm"
        >
          <View flexS>
            <Text type="brand" bold>
              {order.deliveryDay}
            </Text>
            <Text variant="caption">{order.deliveryDate}</Text>
          </View>
          <View row centerV gap="xxs">
            <View
              center
              width={40}
              height={40}
              borderRadius={20}
              bgColor={colours.flavours['off-white'].value}
            >
              <Image
                source={{ uri: order.itemImage }}
                contentFit="contain"
                style={{ width: 30, height: 30 }}
              />
            </View>
            {order.itemTotal > 1 ? <Text variant="caption">{`+${order.itemTotal - 1}`}</Text> : null}
          </View>
        </View>
        <View padding="md" bgColor={colours.flavours['off-white'].value} gap="xxs">
          <Line label={say('estimatedTotal')} value={formatPrice(locale, order.estimatedTotal)} />
          <Line label={say('itemTotal')} value={String(order.itemTotal)} />
          <Line
            label={`${say(method)}:`}
            value={order.deliveryCost ? formatPrice(locale, order.deliveryCost) : 'Free'}
          />
        </View>
      </View>
      <TextLink
        bold
        color={colours.brand.dark.value}
        style={{ alignSelf: 'flex-start' }}
        onPress={() => open('UpcomingOrderScreen', { subscriptionId })}
      >
        {say('viewOrderCtaLabel')}
      </TextLink>
    </View>
  )
}
