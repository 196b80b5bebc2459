/*
 * Shows the library's error screen with translated words and an image whose path follows
 * `CDN_BASE_URL` directly, so that must end in a slash.
 */
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'
import { ErrorDisplay as Base } from 'pellory'

export function ErrorDisplay() {
  const { t } = useTranslation()
  const words = { heading: t('Error.heading'), subheading: t('Error.subheading'), text: t('Error.text') }
  return (
    <Base
      a11y={t('Error.a11y')}
      imageUrl={`${config.CDN_BASE_URL}images/error.png`}
      translationStrings={words}
    />
  )
}
