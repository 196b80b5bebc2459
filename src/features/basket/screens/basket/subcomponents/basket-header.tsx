import { Badge, Text, View } from '@/components/design-system'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useTranslation } from '@/i18n/use-translation'

/** The title with the number of items. */
export function BasketHeader() {
  const { t } = useTranslation()
  const { data } = useGetBasketQuery()
  if (!data?.count) return null
  return (
    <View row centerV padding="lg" gap="md">
      <View aria-hidden>
        <Badge label={String(data.count)} bold width={32} height={32} />
      </View>
      <Text
        type="brand"
        variant="heading_3"
        accessibilityRole="header"
        accessibilityLabel={t('BasketHeader.yourBasketContains', { nrOfItems: data.count })}
      >
        {t('BasketHeader.yourBasket')}
      </Text>
    </View>
  )
}
