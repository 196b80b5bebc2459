import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Provider } from 'react-redux'

import type { CollectionDateOption } from '@/api/contract/orders'
import { store } from '@/app/store'
import { ToastProvider } from '@/components/design-system'

import { ClickAndCollect } from './click-and-collect'

jest.mock('@/features/customer/use-get-customer-query', () => ({
  useGetCustomerQuery: () => ({ data: { preferredPetCareCentreId: 'york' } }),
}))

type Option = Omit<CollectionDateOption, 'petCareCentreId'>

const centre = (locationId: string) => ({
  locationId,
  name: locationId,
  milesFromSearchPoint: '1.00 miles',
  address: { line1: 'Mill Lane', city: 'York', postcode: 'YO1 1AA' },
  geolocation: { latitude: 54, longitude: -1 },
})
const inStock: Option = {
  status: 'Valid',
  collectionTimeFrame: 'Other',
  etaStartTime: '2026-04-05T12:00:00Z',
}
const lacking: Option = {
  status: 'Partial',
  collectionTimeFrame: 'Unknown',
  lineItemsAdjustments: [
    { productId: '1', quantity: 0, requestedQuantity: 2 },
    { productId: '2', quantity: 1, requestedQuantity: 1 },
  ],
}

const show = async (york: Option, hideAvailability = false) => {
  globalThis.fetch = jest.fn(async ({ url }: Request) =>
    Response.json(
      url.includes('collection-dates')
        ? {
            collectionDateOptionDetails: [
              { petCareCentreId: 'york', ...york },
              { petCareCentreId: 'leeds', ...inStock },
            ],
          }
        : { petCareCentres: ['leeds', 'hull', 'york'].map(centre) },
    ),
  ) as unknown as typeof fetch
  const onSelectStore = jest.fn()
  render(
    <Provider store={store}>
      <ToastProvider>
        <ClickAndCollect
          products={[{ productId: '1', quantity: 2 }]}
          basketTotal={10}
          storesSelectable
          canShowStockIndicator
          hideAvailability={hideAvailability}
          onSelectStore={onSelectStore}
        />
      </ToastProvider>
    </Provider>,
  )
  const field = screen.getByRole('searchbox')
  await userEvent.clear(field)
  await userEvent.type(field, 'York{Enter}')
  await waitFor(() =>
    expect(screen.getAllByTestId('store-card-container')).toHaveLength(hideAvailability ? 3 : 2),
  )
  return onSelectStore
}

const radio = (name: string) => screen.getByRole('radio', { name: new RegExp(name) })

test('the preferred store is chosen by itself, and a second press lets go of it', async () => {
  const onSelectStore = await show(inStock)
  expect(onSelectStore).toHaveBeenLastCalledWith(expect.objectContaining({ locationId: 'york' }), false)
  expect(screen.getAllByText('5th Apr')).toHaveLength(2)
  await userEvent.click(radio('york'))
  expect(onSelectStore).toHaveBeenLastCalledWith(undefined, true)
  await userEvent.click(radio('leeds'))
  expect(onSelectStore).toHaveBeenLastCalledWith(expect.objectContaining({ locationId: 'leeds' }), true)
})

test('a store that lacks something is never chosen', async () => {
  const onSelectStore = await show(lacking)
  expect(screen.getByText('1 of your items is out of stock')).toBeTruthy()
  expect(radio('york').getAttribute('aria-disabled')).toBe('true')
  expect(onSelectStore).not.toHaveBeenCalled()
})

test('where only a store is looked for, none is chosen unasked, and a new search takes a choice back', async () => {
  const onSelectStore = await show(inStock, true)
  expect(onSelectStore).not.toHaveBeenCalled()
  await userEvent.click(radio('leeds'))
  await userEvent.type(screen.getByRole('searchbox'), '{Enter}')
  await waitFor(() => expect(radio('leeds').getAttribute('aria-checked')).toBe('false'))
  expect(onSelectStore.mock.lastCall).toEqual([undefined, false])
})
