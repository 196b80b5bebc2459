const formats = new Map<string, Intl.NumberFormat>()

/** Money as the locale writes it; nothing when there is no amount. */
export function formatPrice(locale: string, amount: number, currency?: string): string
export function formatPrice(
  locale: string,
  amount: number | null | undefined,
  currency?: string,
): string | undefined
export function formatPrice(locale: string, amount: number | null | undefined, currency = 'GBP') {
  if (amount === undefined || amount === null) return undefined
  const key = `${locale} ${currency}`
  let format = formats.get(key)
  if (!format) formats.set(key, (format = new Intl.NumberFormat(locale, { style: 'currency', currency })))
  return format.format(amount)
}
