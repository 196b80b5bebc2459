/*
 * Adds the translated "show all" label to the library's carousel, and passes `Item` through so
 * callers keep their own type.
 */
import { useTranslation } from '@/i18n/use-translation'
import { ProgressCarousel as Base, type ProgressCarouselProps } from 'pellory'

export function ProgressCarousel<Item>(props: Omit<ProgressCarouselProps<Item>, 'translationStrings'>) {
  const { t } = useTranslation()
  const words = { showAllButtonLabel: t('Home.myOffers.carouselShowAllButtonLabel') }
  return <Base {...props} translationStrings={words} />
}
