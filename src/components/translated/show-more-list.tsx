/*
 * Adds the translated words for showing more or less to the library's list, set last so that they
 * win, and keeps the caller's `Item` type.
 */
import { useTranslation } from '@/i18n/use-translation'
import { ShowMoreList as Base, type ShowMoreListProps } from 'pellory'

export function ShowMoreList<Item>(props: Omit<ShowMoreListProps<Item>, 'translationStrings'>) {
  const { t } = useTranslation()
  const words = {
    showMore: t('ShowMoreList.showMore'),
    showLess: t('ShowMoreList.showLess'),
    viewMoreDetail: t('ShowMoreList.viewMoreDetail'),
    viewLessDetail: t('ShowMoreList.viewLessDetail'),
  }
  return <Base {...props} translationStrings={words} />
}
