import type { CheckoutDeliveryMethod } from '@/api/contract/checkout'
import { colours, Icon, RadioCard, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type DeliveryOptionsProps = {
  deliveryMethod: CheckoutDeliveryMethod | null | undefined
  handleDeliveryMethodChange: (method: CheckoutDeliveryMethod) => void
  disableClickAndCollect?: boolean | undefined
  disableHomeDelivery?: boolean | undefined
  /** Nothing can be chosen yet. */
  isDisabled?: boolean | undefined
}

const tiles = [
  {
    method: 'ClickAndCollect',
    spoken: 'Accessibility.clickAndCollect',
    icon: 'StoreOutline',
    title: 'Delivery.clickAndCollect',
    line: 'Delivery.freeToCollectInStore',
  },
  {
    method: 'HomeDelivery',
    spoken: 'Accessibility.delivery',
    icon: 'DeliveryOutline',
    title: 'Delivery.delivery',
    line: 'Delivery.freeStandardDeliveryAvailable',
  },
] as const

/** Collection or delivery, side by side. */
export function DeliveryOptions({
  deliveryMethod,
  handleDeliveryMethodChange,
  disableClickAndCollect = false,
  disableHomeDelivery = false,
  isDisabled = false,
}: DeliveryOptionsProps) {
  const { t } = useTranslation()
  const locked = { ClickAndCollect: disableClickAndCollect, HomeDelivery: disableHomeDelivery }
  return (
    <View row role="radiogroup" accessibilityLabel={t('Delivery.deliveryMethod')} gap="md">
      {tiles.map(({ method, spoken, icon, title, line }) => {
        const colour = locked[method] ? colours.neutral.silver.value : colours.neutral.black.value
        return (
          <View key={method} flex>
            <RadioCard
              asTile
              styles={{ radioContainer: { flexGrow: 1, justifyContent: 'flex-start' } }}
              accessibilityLabel={t(spoken)}
              selected={deliveryMethod === method}
              disabled={isDisabled}
              disableButton={locked[method]}
              onPress={() => handleDeliveryMethodChange(method)}
            >
              <View alignItems="center" gap="xxs">
                <Icon name={icon} width={24} height={24} color={colour} />
                <Text variant="caption" bold textAlign="center" color={colour}>
                  {t(title)}
                </Text>
                <Text variant="caption" textAlign="center" color={colour}>
                  {t(line)}
                </Text>
              </View>
            </RadioCard>
          </View>
        )
      })}
    </View>
  )
}
