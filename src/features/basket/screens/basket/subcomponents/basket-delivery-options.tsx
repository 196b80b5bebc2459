import { DeliveryMethodRows, formatPrice, Text } from '@/components/design-system'
import { locale } from '@/i18n/i18n'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

type BasketDeliveryOptionsProps = {
  /** A method is available until it's known not to be. */
  availableForClickAndCollect: boolean | undefined
  availableForHomeDelivery: boolean | undefined
  totalRemainingForFreeDelivery: number | undefined
}

const bold = { b: <Text variant="caption" bold /> }

/** Whether the whole basket can be collected and delivered, and for how much. */
export function BasketDeliveryOptions({
  totalRemainingForFreeDelivery: remaining,
  ...availability
}: BasketDeliveryOptionsProps) {
  const { t } = useTranslation()
  const spoken = (name: string) => t(`DeliveryAndCollection.Accessibility.${name}`)
  return (
    <DeliveryMethodRows
      basket
      {...availability}
      collectionComponent={
        <Text variant="caption">
          <Trans i18nKey="BasketBanner.freeToCollectInStore" components={bold} />
        </Text>
      }
      homeDeliveryComponent={
        <Text variant="caption">
          {remaining === 0 ? (
            t('BasketBanner.yourBasketQualifies')
          ) : (
            <Trans
              i18nKey="BasketBanner.standardDeliveryMessage"
              values={{ remaining: formatPrice(locale, remaining ?? 0) }}
              components={bold}
            />
          )}
        </Text>
      }
      translationStrings={{
        clickAndCollect: t('BasketBanner.freeClickAndCollect'),
        delivery: t('BasketBanner.standardDeliveryTitle'),
        methodNotAvailable: t('BasketBanner.notAvailable'),
        availableForClickAndCollect: spoken('availableForClickAndCollect'),
        notAvailableForClickAndCollect: spoken('notAvailableForClickAndCollect'),
        availableForDelivery: spoken('availableForDelivery'),
        notAvailableForDelivery: spoken('notAvailableForDelivery'),
        clickAndCollectCheckStock: '',
        deliveryViewOptions: '',
        stockLevelError: '',
      }}
    />
  )
}
