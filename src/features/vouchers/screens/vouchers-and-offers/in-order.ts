export type SortBy = 'newest' | 'expiring'

type Ticket = { validity?: string | undefined }

const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']
const dates = new RegExp(String.raw`(\d{1,2})(?:st|nd|rd|th)? (${months.join('|')})[a-z]* (\d{4})`, 'gi')

/** When a ticket ends, of which only a text tells, such as "Valid until 25 July 2023". */
const endOf = ({ validity = '' }: Ticket) => {
  const [, day, month = '', year] = [...validity.matchAll(dates)].at(-1) ?? []
  const end = Date.UTC(Number(year), months.indexOf(month.toLowerCase()), Number(day) + 1)
  // What is over doesn't expire soon.
  return end > Date.now() ? end : Number.MAX_SAFE_INTEGER
}

/** The server lists the newest first. */
export const inOrder = <Item extends Ticket>(items: Item[], sortBy: SortBy) =>
  sortBy === 'newest' ? items : [...items].sort((one, other) => endOf(one) - endOf(other))
