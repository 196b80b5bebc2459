/*
 * Adds the translated label of the tick image to the library's highlight; set last, it can't be
 * replaced.
 */
import { useTranslation } from '@/i18n/use-translation'
import { ProductHighlight as Base, type ProductHighlightProps } from 'pellory'

export function ProductHighlight(props: Omit<ProductHighlightProps, 'translationStrings'>) {
  const { t } = useTranslation()
  return <Base {...props} translationStrings={{ tickImage: t('ProductHighlight.a11y.tickImage') }} />
}
