import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'

const written = (pattern: string) => (date?: string) => {
  const day = parseISO(date ?? '')
  return isValid(day) ? format(day, pattern) : ''
}

/** As in "22nd Nov 2024". */
export const formatDate = written('do LLL yyyy')
/** As in "Friday, 22nd Nov 2024". */
export const formatDateWithDay = written('eeee, do LLL yyyy')
