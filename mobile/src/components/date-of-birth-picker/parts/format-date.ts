const twoDigits = (number: number) => String(number).padStart(2, '0')

const parts = (date: Date) => ({
  day: twoDigits(date.getDate()),
  month: twoDigits(date.getMonth() + 1),
  year: String(date.getFullYear()),
})

/** A date as the field shows it, by the device's calendar. */
export function fieldDate(date: Date | null | undefined) {
  if (!date) return 'DD / MM / YYYY'
  const { day, month, year } = parts(date)
  return `${day} / ${month} / ${year}`
}

/** A date as a browser's date field holds it. */
export function inputDate(date: Date | null | undefined) {
  if (!date) return undefined
  const { day, month, year } = parts(date)
  return `${year.padStart(4, '0')}-${month}-${day}`
}

/** Browsers take a year typed as 21 for the year 21. */
export const withCentury = (text: string) => text.replace(/^00/, '20')

/** Reads a date field. While a year is being typed it passes through years such as 0002, which count as none. */
export function readInputDate(text: string) {
  const [, year, month, day] = (/^(\d{4})-(\d\d)-(\d\d)$/.exec(text) ?? []).map(Number)
  if (!year || year < 1900 || !month || !day) return undefined
  return new Date(year, month - 1, day)
}
