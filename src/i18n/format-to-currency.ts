/** A round amount of money, as advertisements name it: "£46". */
export const formatToCurrency = (amount: number, maximumFractionDigits = 0, currency = 'GBP') =>
  new Intl.NumberFormat('en', {
    style: 'currency',
    currency,
    // A currency's own minimum would win over a lower maximum.
    minimumFractionDigits: 0,
    maximumFractionDigits,
  }).format(amount)
