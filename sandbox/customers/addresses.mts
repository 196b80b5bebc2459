import { randomUUID } from 'node:crypto'

import type { CustomerAddress } from '../../src/api/contract/customers.ts'

export type AddressBody = Omit<CustomerAddress, 'id' | 'isPrimary'> & { isPrimary?: boolean }

/** Exactly one entry of a list is the default one. */
export function makePrimary<T extends { isPrimary: boolean }>(list: T[], chosen: T) {
  for (const entry of list) entry.isPrimary = entry === chosen
}

/** Only what was sent, and no form fields that came along. */
export function addressOf(sent: Partial<AddressBody>) {
  const address: Partial<AddressBody> = {}
  for (const name of ['firstName', 'lastName', 'phoneNumber', 'line1', 'line2', 'city', 'postcode'] as const)
    if (sent[name] !== undefined) address[name] = sent[name]
  return address
}

export function saveAddress(list: CustomerAddress[], sent: AddressBody): CustomerAddress {
  const { line1, city, postcode } = sent
  const id = randomUUID()
  const saved = { ...addressOf(sent), id, line1, city, postcode, isPrimary: false, inUse: false }
  list.push(saved)
  if (sent.isPrimary || list.length === 1) makePrimary(list, saved)
  return saved
}

/** The same address isn't saved twice, however often a payment is tried. */
export const keepAddress = (list: CustomerAddress[], sent: AddressBody): CustomerAddress =>
  list.find((known) =>
    (['line1', 'line2', 'city', 'postcode'] as const).every(
      (name) => (known[name] ?? '') === (sent[name] ?? ''),
    ),
  ) ?? saveAddress(list, sent)
