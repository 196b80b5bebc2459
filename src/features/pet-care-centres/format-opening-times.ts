import type { OpeningTime } from '@/api/contract/pet-care-centres'
import { i18n } from '@/i18n/i18n'

/** What the list of opening times shows, a row a day. */
export const formatOpeningTimes = (openingTimes: readonly OpeningTime[] = [], is24Hr = false) =>
  is24Hr
    ? [{ day: i18n.t('Common.everyDay'), displayTime: i18n.t('Common.open24Hours') }]
    : openingTimes.map(({ day, opensAt, closesAt, isClosed }) => ({
        day,
        displayTime: isClosed ? i18n.t('Common.closed') : `${opensAt} - ${closesAt}`,
      }))
