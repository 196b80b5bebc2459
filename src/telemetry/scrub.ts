const removed = '[removed]'

// Fields that hold a secret or tell who somebody is, whatever their value looks like.
const privateKey =
  /token|password|passcode|secret|credential|authori[sz]ation|cookie|e-?mail|card.?number|^pan$|cvv|cvc|security.?code|first.?name|last.?name|sur.?name|phone|post.?code|address.?line|^line\d$|birth|^lat(itude)?$|^(lon|lng|longitude)$|^city$/i

const email = /[^\s@"'<>=&?/:,;()]+(?:@|%40)[^\s@"'<>&?/:,;()]+\.[a-z]{2,}/gi
const jsonWebToken = /\beyJ[\w-]+\.[\w-]+(?:\.[\w-]*)?/g
const bearer = /\b(bearer|basic)\s+[\w.~+/=-]+/gi
const assignment = /([\w%.-]+)(=|"?:\s*"?)([^&#\s",;}]+)/g
const postcode = /\b[a-z]{1,2}\d[a-z\d]?(?: |%20|\+)?\d[a-z]{2}\b/gi
const longNumber = /\d(?:[ -]?\d){12,18}/g

/** The check digit that every payment card's number ends with. */
const isCardNumber = (text: string) => {
  const digits = text.replace(/\D/g, '')
  let sum = 0
  for (let i = 0; i < digits.length; i++) {
    const digit = Number(digits[digits.length - 1 - i]) * (i % 2 ? 2 : 1)
    sum += digit > 9 ? digit - 9 : digit
  }
  return sum % 10 === 0 && /^[2-6]/.test(digits)
}

export const scrubText = (text: string) =>
  text
    .replace(jsonWebToken, removed)
    .replace(bearer, `$1 ${removed}`)
    .replace(email, removed)
    .replace(postcode, removed)
    .replace(assignment, (whole, key: string, sign: string) =>
      privateKey.test(key) ? `${key}${sign}${removed}` : whole,
    )
    .replace(longNumber, (number) => (isCardNumber(number) ? removed : number))

/** A copy of a value that may leave the device: without secrets, card numbers and personal details. */
export const scrub = (value: unknown, depth = 0): unknown => {
  if (typeof value === 'string') return scrubText(value)
  if (typeof value === 'number') return isCardNumber(String(value)) && value > 1e12 ? removed : value
  if (typeof value !== 'object' || value === null) return typeof value === 'function' ? undefined : value
  if (depth > 6) return '[…]'
  if (value instanceof Error) return { name: value.name, message: scrubText(value.message) }
  if (Array.isArray(value)) return value.map((entry) => scrub(entry, depth + 1))
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [
      key,
      privateKey.test(key) && entry != null ? removed : scrub(entry, depth + 1),
    ]),
  )
}
