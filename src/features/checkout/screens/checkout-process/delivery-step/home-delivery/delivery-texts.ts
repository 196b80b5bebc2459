import { addDays } from 'date-fns/addDays'
import { format } from 'date-fns/format'

import type { HomeDeliveryOption } from '@/api/contract/checkout'
import { formatPrice } from '@/components/design-system'
import { i18n, locale } from '@/i18n/i18n'
import { ukTime } from '@/i18n/uk-time'

const { t, under } = i18n
const text = under('Delivery.deliveryDate')

const dayAndMonth = 'do MMMM'

const describeStandard = (start: Date, end: Date) => {
  const endDate = format(end, dayAndMonth)
  if (start.getMonth() !== end.getMonth())
    return text('standard.description', { startDate: format(start, dayAndMonth), endDate })
  if (start.getDate() === end.getDate())
    return text('standard.descriptionEtaStartAndEndSameDay', { date: endDate })
  return text('standard.description', { startDate: format(start, 'do'), endDate })
}

const describeNextDay = (start: Date) => {
  const date = format(start, dayAndMonth)
  return date === format(addDays(ukTime(), 1), dayAndMonth)
    ? text('nextDay.description')
    : text('nextDay.descriptionEtaNotTomorrow', { date })
}

export const getDeliveryOptionDescription = ({
  deliveryType,
  etaStartTime,
  etaEndTime,
}: HomeDeliveryOption) => {
  if (deliveryType === 'Standard') return describeStandard(ukTime(etaStartTime), ukTime(etaEndTime))
  if (deliveryType === 'NextDay') return describeNextDay(ukTime(etaStartTime))
  return deliveryType === 'SameDay' ? text('sameDay.description') : ''
}

export const getDeliveryOptionPromise = ({ deliveryType, etaEndTime, cutoff }: HomeDeliveryOption) => {
  if (deliveryType === 'Standard')
    return text('standard.promise', { date: format(ukTime(etaEndTime), `EEEE ${dayAndMonth}`) })
  if (deliveryType === 'NextDay') return text('nextDay.promise', { date: format(ukTime(cutoff), 'haaa') })
  return deliveryType === 'SameDay' ? text('sameDay.promise') : ''
}

export const getDeliveryOptionPrice = ({ deliveryPrice }: HomeDeliveryOption) =>
  deliveryPrice === 0 ? t('Delivery.free') : formatPrice(locale, deliveryPrice)
