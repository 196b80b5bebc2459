import { Button, Image, Stack, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { config } from '@/platform/config'

export function EmptyBasket() {
  const { t } = useTranslation()
  const open = useOpen()
  return (
    <Stack spacing="xxl" padding="xxl" paddingTop={56} testID="empty-basket">
      <Image
        source={{ uri: `${config.CDN_BASE_URL}images/empty-basket.png` }}
        style={{ width: '100%', height: 119 }}
        contentFit="contain"
        alt={t('Basket.A11y.emptyBasketImage')}
      />
      <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
        {t('Basket.yourBasketIsEmpty')}
      </Text>
      <Button
        label={t('Basket.continueShopping')}
        accessibilityLabel={t('Basket.A11y.emptyBasketButton')}
        onPress={() => open('HomeScreen')}
      />
    </Stack>
  )
}
