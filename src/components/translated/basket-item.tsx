/*
 * Gives the basket item of the library its translated words, with the chosen frequency and
 * quantity filled into the labels of their pickers.
 */
import { useTranslation } from '@/i18n/use-translation'
import { BasketItem as Base, type BasketItemProps } from 'pellory'

import type { Translated } from './translated'

export function BasketItem(props: Translated<BasketItemProps>) {
  const { t } = useTranslation()
  const { quantity, selectedFrequency, frequencyOptions } = props
  // The option's label is used and not its raw value; without a match the word stays empty.
  const frequency = frequencyOptions?.find(({ value }) => value === selectedFrequency)?.label ?? ''
  const words = {
    removeButton: t('BasketItem.removeButton'),
    clickAndCollect: t('BasketItem.clickAndCollect'),
    delivery: t('BasketItem.delivery'),
    frequencyTitle: t('BasketItem.frequencyTitle'),
    tidewellRadio: t('BasketItem.tidewellRadio'),
    oneTimeRadio: t('BasketItem.oneTimeRadio'),
    frequencyPickerHint: t('BasketItem.frequencyPickerHint'),
    frequencyPickerLabel: t('BasketItem.frequencyPickerLabel', { frequency }),
    quantityPickerLabel: t('BasketItem.quantityPickerLabel', { quantity: quantity ?? '0' }),
  }
  // `props` come last, so a caller's `translationStrings` replace the whole set.
  return <Base translationStrings={words} {...props} />
}
