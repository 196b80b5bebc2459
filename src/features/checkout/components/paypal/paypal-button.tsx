import { AnimatedView, animationStyles, Button, Icon } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type PayPalButtonProps = { handleOnPress: () => void; isLoading: boolean }

export function PayPalButton({ handleOnPress, isLoading }: PayPalButtonProps) {
  const { t } = useTranslation()
  return (
    <AnimatedView {...animationStyles.fadeInFadeOut}>
      <Button
        accessibilityLabel={t('Payment.A11y.payWithPaypal')}
        loading={isLoading}
        onPress={handleOnPress}
        style={isLoading ? undefined : { backgroundColor: '#ffc439' }}
      >
        {isLoading ? undefined : <Icon name="PayPalButton" width={60} />}
      </Button>
    </AnimatedView>
  )
}
