import { useGetFreeDeliveryOptionsQuery } from '@/features/product/product-api'
import { useTranslation } from '@/i18n/use-translation'
import { Text } from 'pellory'

type Purchase = { isTidewell?: boolean | undefined; isHealthPlan?: boolean | undefined }

/** A sentence whose words in double braces are bold. */
export function DeliveryOptionBoldTokenText({ text }: { text?: string | undefined }) {
  if (!text) return null
  return (
    <Text variant="caption" testID="delivery-option-bold-token-text">
      {text.split(/(\{\{[^{}]*\}\})/).map((piece, index) =>
        piece.startsWith('{{') ? (
          <Text key={index} variant="caption" bold>
            {piece.slice(2, -2)}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  )
}

/** The texts of the delivery options, with the free-delivery terms of the kind of purchase. */
export function useDeliveryOptions({ isTidewell, isHealthPlan }: Purchase) {
  const { t } = useTranslation()
  const { data } = useGetFreeDeliveryOptionsQuery()
  const purchaseType = isHealthPlan ? 'HealthPlan' : isTidewell ? 'Tidewell' : 'OneTime'

  const getAvailableComponent = (method: 'ClickAndCollect' | 'HomeDelivery') => {
    const terms = data?.find(
      ({ deliveryMethod, purchaseTypes }) =>
        deliveryMethod === method && purchaseTypes.includes(purchaseType),
    )
    return <DeliveryOptionBoldTokenText text={terms?.deliveryDetails.displayText} />
  }

  const translationStrings = {
    availableForClickAndCollect: t('DeliveryAndCollection.Accessibility.availableForClickAndCollect'),
    notAvailableForClickAndCollect: t('DeliveryAndCollection.Accessibility.notAvailableForClickAndCollect'),
    availableForDelivery: t('DeliveryAndCollection.Accessibility.availableForDelivery'),
    notAvailableForDelivery: t('DeliveryAndCollection.Accessibility.notAvailableForDelivery'),
    clickAndCollect: t('DeliveryAndCollection.clickAndCollect'),
    delivery: t('DeliveryAndCollection.delivery'),
    clickAndCollectCheckStock: t('DeliveryAndCollection.clickAndCollectCheckStock'),
    deliveryViewOptions: t('DeliveryAndCollection.deliveryViewOptions'),
    methodNotAvailable: t('DeliveryAndCollection.methodNotAvailable'),
    stockLevelError: t('DeliveryAndCollection.stockLevelError'),
  }
  return { getAvailableComponent, translationStrings }
}
