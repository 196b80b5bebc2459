/** @jest-environment node */
import { combineReducers, configureStore } from '@reduxjs/toolkit'

import { api } from '@/api/api'
import { authReducer } from '@/api/sign-in/auth-slice'
import { customerReducer } from '@/features/customer/customer-slice'
import { globalReducer } from '@/store/global-slice'

import { searchApi } from './search-api'

jest.mock('@/telemetry/telemetry')

const reducer = combineReducers({
  auth: authReducer,
  customer: customerReducer,
  global: globalReducer,
  [api.reducerPath]: api.reducer,
})

/** A shop with 45 products, each named by its place. */
const setUp = () => {
  const sent: URLSearchParams[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation((input) => {
    const query = new URL((input as Request).url).searchParams
    sent.push(query)
    const [offset, limit] = [Number(query.get('offset')), Number(query.get('limit'))]
    const products = Array.from({ length: Math.min(limit, 45 - offset) }, (_, index) => ({
      baseProductId: String(offset + index),
      imageUrls: ['front', 'back'],
      price: { min: 5, base: 1 },
      regularPrice: 9,
    }))
    return Promise.resolve(Response.json({ count: 45, offset, limit, products }))
  })
  const store = configureStore({ reducer, middleware: (standard) => standard().concat(api.middleware) })
  const ask = (offset?: number, facets = {}) =>
    store
      .dispatch(
        searchApi.endpoints.getSearchItems.initiate({ searchTerm: 'dog', facets, sortBy: 'newest', offset }),
      )
      .unwrap()
  return { sent, ask, forget: () => void store.dispatch(api.util.resetApiState()) }
}

test('the pages of a search grow one list, and its first page starts it afresh', async () => {
  const { ask, sent, forget } = setUp()
  await ask()
  await ask(0)
  expect(sent).toHaveLength(1)
  await ask(20)
  const { products, offset } = await ask(40)
  expect(products.map(({ baseProductId }) => Number(baseProductId))).toEqual([...Array(45).keys()])
  expect(offset).toBe(40)
  expect(products[0]).toMatchObject({ imageUrl: 'front', price: { min: 5, base: 9 } })
  expect((await ask(0)).products).toHaveLength(20)
  forget()
})

test('options are sent whole, whatever they contain', async () => {
  const { ask, sent, forget } = setUp()
  await ask(0, { brand: ['Nip-It', 'Hay & Oats'], diet: [] })
  await ask(0, { diet: [] })
  expect(sent.map((query) => query.get('filters'))).toEqual(['brand-Nip%2DIt-brand-Hay%20%26%20Oats', null])
  expect(String(sent[0])).toMatch(/^searchTerm=dog&limit=20&sortBy=newest&offset=0&filters=/)
  forget()
})
