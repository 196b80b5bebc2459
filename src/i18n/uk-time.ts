let clock: Intl.DateTimeFormat | undefined

const hasZone = (text: string) => !text.includes('T') || /(Z|[+-]\d\d:?\d\d)$/.test(text)

/**
 * What clocks and calendars in the United Kingdom show at a moment, wherever the phone is: a date for `format` alone.
 * Texts without a zone say British time already.
 */
export const ukTime = (moment: string | Date = new Date()) => {
  const date = new Date(moment)
  if (typeof moment === 'string' && !hasZone(moment)) return date
  clock ??= new Intl.DateTimeFormat('en-GB', {
    timeZone: 'Europe/London',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    hourCycle: 'h23',
  })
  const parts = Object.fromEntries(clock.formatToParts(date).map(({ type, value }) => [type, Number(value)]))
  const { year = NaN, month = NaN, day, hour, minute } = parts
  return new Date(year, month - 1, day, hour, minute)
}
