/*
 * Gives the summary item the same two delivery words as the basket item, unless the caller passes
 * its own `translationStrings`.
 */
import { useTranslation } from '@/i18n/use-translation'
import { BasketSummaryItem as Base, type BasketSummaryItemProps } from 'pellory'

import type { Translated } from './translated'

export function BasketSummaryItem(props: Translated<BasketSummaryItemProps>) {
  const { t } = useTranslation()
  const words = { clickAndCollect: t('BasketItem.clickAndCollect'), delivery: t('BasketItem.delivery') }
  return <Base translationStrings={words} {...props} />
}
