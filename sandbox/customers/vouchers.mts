/*
 * Holds sample vouchers for each customer and turns them into the two shapes of the discounts
 * contract, a short discount and a detailed view with barcodes. A request is first resolved to its
 * customer's list, and a held voucher then goes through one of the two mappers. Both work out the
 * expiry date at the moment of the call.
 */
import type { FastifyRequest } from 'fastify'

import type { CustomerDiscount, VoucherDetails } from '../../src/api/contract/discounts.ts'
import { defineState } from '../core/session.mts'
import { barcode } from './barcode.mts'
import { findCustomer } from './customers.mts'

interface Voucher {
  id: string
  code: string
  saving: string
  target: string
  /**
   * Counted from now at each read, so the date shown moves along with the clock.
   */
  days: number
  where: 'Instore only' | 'Online only' | 'Instore & Online'
  isNew: boolean
  isUsable: boolean
  isApplied: boolean
  terms: string
}

/**
 * `more` is spread last and so wins over every default: 'litter10' gets the code LITTER10 and its
 * own 45 days instead of 30.
 */
const voucher = (id: string, saving: string, target: string, more: Partial<Voucher> = {}): Voucher => ({
  id,
  code: id.toUpperCase(),
  saving,
  target,
  days: 30,
  where: 'Instore & Online',
  isNew: false,
  isUsable: true,
  isApplied: false,
  terms: 'One use for each member. Not together with another voucher on the same item.',
  ...more,
})

/** Vouchers by customer id; the basket marks them as applied. */
export const vouchers = defineState('vouchers', (): Record<string, Voucher[]> => ({
  '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01': [
    voucher('treats25', '25% off', 'all dog treats', { isNew: true, days: 21 }),
    voucher('birthday5', '£5 off', 'Biscuit’s birthday present', { isNew: true, days: 14 }),
    voucher('litter10', '10% off', 'cat litter', { where: 'Online only', days: 45 }),
    voucher('groom15', '15% off', 'your next groom', { where: 'Instore only', days: 60 }),
    voucher('beds20', '20% off', 'beds and blankets', { isUsable: false, days: 7 }),
  ],
  '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a03': [
    voucher('welcome10', '10% off', 'your first order', { isNew: true, where: 'Online only' }),
  ],
  '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a04': [voucher('walkies3', '£3 off', 'leads and collars')],
}))

/**
 * A customer without an entry gets an empty list, so callers need no check for undefined.
 */
export const vouchersOf = (request: FastifyRequest) =>
  vouchers(request)[findCustomer(request)?.globalCustomerId ?? ''] ?? []

/**
 * Adds days of exactly 24 hours and formats the result in the time zone of the process.
 */
export const dateIn = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  })

export const asDiscount = (held: Voucher): CustomerDiscount => ({
  customerDiscountId: held.id,
  basketDiscountId: `basket-${held.id}`,
  discountCode: held.code,
  isNew: held.isNew,
  isUsable: held.isUsable,
  discountDescription: held.saving,
  discountTarget: held.target,
  validity: `Valid until ${dateIn(held.days)}`,
  discountType: 'VIP Rewards',
  isApplied: held.isApplied,
  validIn: held.where,
})

/**
 * Each test rules out one value of `where`, so 'Instore & Online' gives true for both, and 'Online
 * only' gives false in store. Both barcodes share the same size.
 */
export const asDetails = (
  held: Voucher,
  vipNumber: string,
  width: number,
  height: number,
): VoucherDetails => ({
  promotionSummaryText: `${held.saving} ${held.target}`,
  validUntil: `Valid until ${dateIn(held.days)}`,
  isValidInStore: held.where !== 'Online only',
  isValidOnline: held.where !== 'Instore only',
  discountBarcodeDetails: { content: barcode(held.code, width, height), source: held.code },
  tovenwickClubBarcodeDetails: { content: barcode(vipNumber, width, height), source: vipNumber },
  promotionDetailsText: `A thank-you for being a member: ${held.saving} ${held.target}. Show the barcode at the till or apply the voucher in your basket.`,
  termsAndConditions: held.terms,
  isApplied: held.isApplied,
})
