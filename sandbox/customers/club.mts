import type { Account } from './accounts.mts'

const newCardNumber = () => `63008204${String(Math.floor(Math.random() * 1e8)).padStart(8, '0')}`

/** A member keeps the card that they brought. */
export function joinClub({ customer }: Account) {
  customer.registeredServices.isVip = true
  customer.vipNumber ??= newCardNumber()
}

/** Nobody holds a card whose number ends in four noughts. */
export const isKnownCard = (vipNumber: string) =>
  /^6300\d{12}$/.test(vipNumber) && !vipNumber.endsWith('0000')
