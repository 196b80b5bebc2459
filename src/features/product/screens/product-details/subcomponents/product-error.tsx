import { Alert, AnimatedView, animationStyles } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** Tells at the top of the page that nothing was added to the basket. */
export function ProductError({ displayName }: { displayName: string }) {
  const { t } = useTranslation()
  return (
    <AnimatedView {...animationStyles.fromLeft} style={{ width: '100%' }}>
      <Alert
        theme="error"
        iconName="WarningFill"
        label={t('Common.somethingWentWrong')}
        accessibilityLabel={t('Accessibility.errorAddingProduct', { product: displayName })}
      />
    </AnimatedView>
  )
}
