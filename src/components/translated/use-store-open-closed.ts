import { useTranslation } from '@/i18n/use-translation'
import {
  getStoreOpeningDetails,
  type OpeningTime,
  type StoreOpeningDetails,
  type StoreOpeningStatus,
} from 'pellory'

export type CentreTimes = {
  openingTimes?: readonly OpeningTime[] | undefined
  groomOpeningTimes?: readonly OpeningTime[] | undefined
  vetOpeningTimes?: readonly OpeningTime[] | undefined
  /** The vet practice never closes. Given its times, only its own line says so. */
  is24Hr?: boolean | undefined
}

/** A place without times isn't closed: nothing is known of it. */
const known = (times?: readonly OpeningTime[]) => (times?.length ? times : undefined)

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
  const isStore24Hr = is24Hr && !vetOpeningTimes
  const vetTimes = is24Hr ? vetOpeningTimes : known(vetOpeningTimes)
  const salonTimes = known(groomOpeningTimes)
  const store = getStoreOpeningDetails(openingTimes, isStore24Hr)
  const vets = vetTimes && getStoreOpeningDetails(vetTimes, is24Hr)
  const salon = salonTimes && getStoreOpeningDetails(salonTimes)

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
    translationStrings: statusTexts(store, isStore24Hr),
    isStoreKnown: isStore24Hr || Boolean(known(openingTimes)),
    isStore24Hr,
    isVet24Hr: is24Hr,
    groomDiff: differ(salon, store),
    groomOpeningTimes,
    groomTranslation: statusTexts(salon, false, t('StoreFinder.StoreFinderCard.clipwellPrefix')),
    vetsDiff: differ(vets, store),
    vetOpeningTimes,
    vetsTranslation: statusTexts(vets, is24Hr, t('StoreFinder.StoreFinderCard.vetsPrefix')),
  }
}
