import type { BasketDiscount } from '@/api/contract/basket'
import { colours, Icon, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** Tells that an applied voucher saves nothing. */
export function UnqualifiedVouchers({ discounts }: { discounts: BasketDiscount[] | undefined }) {
  const { t } = useTranslation()
  if (!discounts?.some(({ isUnqualifiedInBasket }) => isUnqualifiedInBasket)) return null
  return (
    <View row padding="lg" borderRadius={4} bgColor={colours.warning.light.value} gap="md">
      <Icon name="InfoOutline" width={16} height={16} />
      <Text variant="caption" style={{ flex: 1 }}>
        {t('Basket.myTovenwickClubVoucherUnqualified')}
      </Text>
    </View>
  )
}
