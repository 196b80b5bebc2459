import type { BasketDiscount } from '@/api/contract/basket'
import { Alert, AnimatedView, animationStyles, colours, Text, TextButton } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type AppliedCodeProps = { discount: BasketDiscount; onRemovePress: () => void }

export function AppliedCode({ discount, onRemovePress }: AppliedCodeProps) {
  const { t } = useTranslation()
  return (
    <AnimatedView {...animationStyles.fadeInFadeOut}>
      <Alert theme="success" iconName="GiftTagFill" iconColor={colours.neutral.black.value}>
        <Text variant="caption" style={{ flex: 1, marginHorizontal: 16 }}>
          {t('Basket.Alert.basketDiscountText', { discountDisplayText: discount.discountDisplayText })}
        </Text>
        {discount.isRemovable ? (
          <TextButton
            fullWidth={false}
            theme="black"
            label="Remove"
            accessibilityLabel={t('Basket.A11y.removeDiscountCode')}
            testID={`remove-${discount.code ?? ''}`}
            onPress={onRemovePress}
          />
        ) : null}
      </Alert>
    </AnimatedView>
  )
}
