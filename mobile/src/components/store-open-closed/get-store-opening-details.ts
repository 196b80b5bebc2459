export type OpeningTime = {
  /** "Monday" to "Sunday". */
  day: string
  /** 24-hour times such as "09:00". */
  opensAt: string
  closesAt: string
  isClosed?: boolean
}

export type StoreOpeningStatus = 'open' | 'closingSoon' | 'openingLater' | 'closed' | 'open24Hours'

/** The times are those of one opening: the current one, or the next while the place is closed. */
export type StoreOpeningDetails = {
  status: StoreOpeningStatus
  openingTime?: string | undefined
  closingTime?: string | undefined
}

const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']
const dayLength = 24 * 60
const soon = 60

let clock: Intl.DateTimeFormat | undefined

/** The day, counted from Monday, and the minute of the day in the United Kingdom, wherever the phone is. */
function ukTime() {
  clock ??= new Intl.DateTimeFormat('en-GB', {
    timeZone: 'Europe/London',
    weekday: 'long',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  })
  const parts = Object.fromEntries(clock.formatToParts(new Date()).map(({ type, value }) => [type, value]))
  return { today: days.indexOf(parts.weekday ?? ''), now: Number(parts.hour) * 60 + Number(parts.minute) }
}

function minutes(time: string) {
  const [hours = NaN, rest = 0] = time.split(':').map(Number)
  return hours * 60 + rest
}

/** Whether a place is open now, and until when, or when it opens next. */
export function getStoreOpeningDetails(
  openingTimes: readonly OpeningTime[] | undefined,
  is24Hr = false,
): StoreOpeningDetails {
  if (is24Hr) return { status: 'open24Hours' }
  const { today, now } = ukTime()

  // From yesterday, whose opening may last past midnight, to the same day of next week.
  for (let ahead = -1; ahead <= 7; ahead += 1) {
    const name = days[(today + ahead + 7) % 7]
    const row = openingTimes?.find(({ day }) => day === name)
    if (!row || row.isClosed || !row.opensAt || !row.closesAt) continue
    const opens = minutes(row.opensAt) + ahead * dayLength
    const length = minutes(row.closesAt) - minutes(row.opensAt)
    const closes = opens + (length > 0 ? length : length + dayLength)
    const times = { openingTime: row.opensAt, closingTime: row.closesAt }
    if (now < opens) return { status: ahead === 0 ? 'openingLater' : 'closed', ...times }
    if (now < closes) return { status: closes - now <= soon ? 'closingSoon' : 'open', ...times }
  }
  return { status: 'closed' }
}
