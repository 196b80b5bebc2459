import { Alert, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** The basket wasn't emptied by the shopper. */
export function GoneBasketAlert() {
  const { t } = useTranslation()
  return (
    <View padding="lg">
      <Alert theme="warning" iconName="InfoOutline" label={t('Basket.Warnings.gone')} />
    </View>
  )
}
