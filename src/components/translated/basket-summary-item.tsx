import { BasketSummaryItem as Base, type BasketSummaryItemProps } from 'pellory'

import { useTranslation } from '@/i18n/use-translation'

import type { Translated } from './translated'

export function BasketSummaryItem(props: Translated<BasketSummaryItemProps>) {
  const { t } = useTranslation()
  const words = { clickAndCollect: t('BasketItem.clickAndCollect'), delivery: t('BasketItem.delivery') }
  return <Base translationStrings={words} {...props} />
}
