import { Button, ErrorDisplay, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** A basket that can't be read isn't an empty one. */
export function FailedBasket({ onTryAgain }: { onTryAgain: () => void }) {
  const { t } = useTranslation()
  return (
    <View>
      <ErrorDisplay />
      <View padding="xxl">
        <Button label={t('Common.errorMessage.tryAgain')} onPress={onTryAgain} />
      </View>
    </View>
  )
}
