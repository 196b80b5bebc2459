import { colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

const white = colours.neutral.white.value

/** Advertises the discount for those who buy online. */
export function DiscountStamp() {
  const { t } = useTranslation()
  return (
    <View center padding="lg" borderRadius={8} bgColor={colours.promotion.base.value} width={260}>
      <Text type="brand" color={white} style={{ fontSize: 48, lineHeight: 60 }}>
        {t('PetPlan.DiscountStamp.percentageValue')}
      </Text>
      <Text type="brand" variant="caption" bold color={white} textAlign="center" style={{ maxWidth: 160 }}>
        {t('PetPlan.DiscountStamp.onlineDiscount')}
      </Text>
    </View>
  )
}
