import {
  getStoreOpeningDetails,
  type OpeningTime,
  type StoreOpeningDetails,
  type StoreOpeningStatus,
} from 'pellory'

import { useTranslation } from '@/i18n/use-translation'

export type CentreTimes = {
  openingTimes?: readonly OpeningTime[] | undefined
  groomOpeningTimes?: readonly OpeningTime[] | undefined
  vetOpeningTimes?: readonly OpeningTime[] | undefined
  /** The centre and its vet practice never close; its salon does. */
  is24Hr?: boolean | undefined
}

const differ = (part: StoreOpeningDetails | undefined, store: StoreOpeningDetails) =>
  part !== undefined &&
  (part.status !== store.status ||
    part.openingTime !== store.openingTime ||
    part.closingTime !== store.closingTime)

/** The opening texts of a centre, and of its salon and vet practice where they keep other hours. */
export function useStoreOpenClosed({
  openingTimes,
  groomOpeningTimes,
  vetOpeningTimes,
  is24Hr,
}: CentreTimes) {
  const { t } = useTranslation()
  const store = getStoreOpeningDetails(openingTimes)
  const vets = vetOpeningTimes && getStoreOpeningDetails(vetOpeningTimes)
  const salon = groomOpeningTimes && getStoreOpeningDetails(groomOpeningTimes)

  function statusTexts(times?: StoreOpeningDetails, allDay = false, prefix = '') {
    const start = prefix && `${prefix} - `
    const open24Hours = start + t('StoreFinder.StoreFinderCard.open24Hours')
    if (allDay) return { open: '', closed: '', closingSoon: '', openingLater: '', open24Hours }
    const closes = { time: times?.closingTime ?? '' }
    // A place that never opens has no time to tell.
    const closed =
      start +
      (times?.openingTime
        ? t('StoreFinder.StoreFinderCard.closed', { time: times.openingTime })
        : t('Common.closed'))
    return {
      open: start + t('StoreFinder.StoreFinderCard.open', closes),
      closingSoon: start + t('StoreFinder.StoreFinderCard.closingSoon', closes),
      closed,
      openingLater: closed,
      open24Hours,
    } satisfies Record<StoreOpeningStatus, string>
  }

  return {
    translationStrings: statusTexts(store, is24Hr),
    is24Hr,
    groomDiff: differ(salon, store),
    groomOpeningTimes,
    groomTranslation: statusTexts(salon, false, t('StoreFinder.StoreFinderCard.clipwellPrefix')),
    vetsDiff: differ(vets, store),
    vetOpeningTimes,
    vetsTranslation: statusTexts(vets, is24Hr, t('StoreFinder.StoreFinderCard.vetsPrefix')),
  }
}
