import { act, renderHook } from '@testing-library/react'

import type { ProductVariant } from '@/api/contract/product'

import { usePurchaseType } from './use-purchase-type'

const variant = (
  id: string,
  options: object,
  tidewell: object | null = { promotionBase: 7.6, tidewellBase: 8 },
) =>
  ({
    id,
    prices: [
      { purchaseType: 'OneTime', price: {} },
      ...(tidewell ? [{ purchaseType: 'Tidewell', price: tidewell }] : []),
    ],
    subscriptionOptions: {
      type: 'Tidewell',
      availability: 'All',
      isSubscription: true,
      frequencies: [2, 4],
      frequencyType: 'Weeks',
      ...options,
    },
  }) as ProductVariant

const both = variant('both', {})
const once = variant('once', { availability: 'OneTimePurchase', isSubscription: false })
const monthly = variant('monthly', { frequencyType: 'Months' })
const fortnightly = variant('fortnightly', { frequencies: [2] })
const variants = [both, once, monthly, fortnightly]

const open = (first?: ProductVariant) =>
  renderHook(({ chosen }: { chosen: ProductVariant | undefined }) => usePurchaseType(chosen, variants), {
    initialProps: { chosen: first },
  })

test('each variant starts from its own purchase type', () => {
  const { result, rerender } = open()
  expect(result.current).toMatchObject({ purchaseFrequency: 'one-time', shouldShowTidewellBanner: true })
  rerender({ chosen: both })
  expect(result.current).toMatchObject({
    purchaseFrequency: 'tidewell',
    showPurchaseFrequency: true,
    isTidewellPromotion: true,
    shouldShowTidewellBanner: false,
  })
  act(() => result.current.handleFrequencyChange('one-time'))
  expect(result.current.purchaseFrequency).toBe('one-time')
  rerender({ chosen: monthly })
  expect(result.current.purchaseFrequency).toBe('tidewell')
  rerender({ chosen: both })
  expect(result.current.purchaseFrequency).toBe('tidewell')
  rerender({ chosen: once })
  expect(result.current).toMatchObject({ purchaseFrequency: 'one-time', showPurchaseFrequency: false })
})

test('an interval is kept only by a variant that comes at it', () => {
  const { result, rerender } = open(both)
  act(() => result.current.handleFrequencyPickerChange(4))
  expect(result.current.selectedFrequency).toBe(4)
  rerender({ chosen: monthly })
  expect(result.current.selectedFrequency).toBe(0)
  rerender({ chosen: fortnightly })
  expect(result.current.selectedFrequency).toBe(0)
})

test('a price with nothing to be matched to is no promotion', () => {
  const { result } = open(variant('plain', {}, { tidewellBase: 8 }))
  expect(result.current.isTidewellPromotion).toBe(false)
})
