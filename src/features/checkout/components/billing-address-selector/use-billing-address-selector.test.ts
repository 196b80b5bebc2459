import { act, renderHook } from '@testing-library/react'

import { useBillingAddressSelector } from './use-billing-address-selector'

jest.mock('@/features/customer/use-get-customer-query', () => ({
  useGetCustomerQuery: () => ({ currentData: { billingAddresses: [{ id: 'home' }, { id: 'work' }] } }),
}))

test('a pressed address outlives a start that is known late, but not the choice of another card', () => {
  type Settings = Parameters<typeof useBillingAddressSelector>[0]
  const { result, rerender } = renderHook((settings: Settings) => useBillingAddressSelector(settings), {
    initialProps: {} as Settings,
  })
  const chosen = () => result.current.chosenAddress?.id
  act(() => result.current.selectAddress({ id: 'work' }))
  rerender({ startingAddressId: 'home' })
  expect(chosen()).toBe('work')
  rerender({ billingAddressId: 'home' })
  expect(chosen()).toBe('home')
})
