import { ErrorMessage } from '@/components/error-message/error-message'
import { useTranslation } from '@/i18n/use-translation'

/** Stands in place of a page whose content didn't arrive, and asks for it again. */
export function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()
  return (
    <ErrorMessage
      description={t('Common.errors.generic')}
      button={{ label: t('Common.errorMessage.tryAgain'), onPress: onRetry }}
    />
  )
}
