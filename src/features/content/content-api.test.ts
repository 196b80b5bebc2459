import { configureStore } from '@reduxjs/toolkit'

import { api } from '@/api/api'
import * as telemetry from '@/telemetry/telemetry'

import { contentApi } from './content-api'

const { endpoints } = contentApi
const config = { auth: {}, customer: {}, global: {} }
const makeStore = () =>
  configureStore({
    reducer: {
      [api.reducerPath]: api.reducer,
      auth: () => config.auth,
      customer: () => config.customer,
      global: () => config.global,
    },
    middleware: (defaults) => defaults().concat(api.middleware),
  })

const answerWith = (body: object) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => Promise.resolve(Response.json(body)))
const addresses = () =>
  jest.mocked(fetch).mock.calls.map(([request]) => {
    const { pathname, search } = new URL((request as Request).url)
    return pathname + search
  })

let log: jest.SpyInstance
beforeEach(() => {
  log = jest.spyOn(telemetry, 'logToAppInsights').mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

test('every document is asked for at its address', async () => {
  answerWith({})
  const { dispatch } = makeStore()
  await dispatch(endpoints.getSupportCategoryQuestionsContent.initiate({ key: 'SupportOtherPage' }))
  await dispatch(endpoints.getBrandCarouselContent.initiate('dry%20food'))
  // Names are encoded as whole addresses, which leaves these signs.
  await dispatch(endpoints.getBrandPage.initiate('Acorn%20&%20Antler'))
  await dispatch(endpoints.getMarketingCarouselContent.initiate('home'))
  await dispatch(endpoints.getMarketingCarouselContent.initiate())
  await dispatch(endpoints.getTopProductsContent.initiate({ encodedType: 'Category', isSignedIn: true }))
  expect(addresses()).toEqual([
    '/api/v1/content/cms/SupportOtherPage',
    '/api/v1/content/cms/BrandCarousel?entity=dry%20food',
    '/api/v1/content/cms/BrandPage?entity=Acorn%20%26%20Antler',
    '/api/v1/content/cms/MarketingCarousel?entity=home',
    '/api/v1/content/cms/MarketingCarousel',
    '/api/v1/content/top-products?type=Category',
  ])
})

test('offers in two orders are two lists of the same address', async () => {
  answerWith({ offerCarouselBlocks: [{ items: [] }] })
  const { dispatch, getState } = makeStore()
  await dispatch(endpoints.getTopOffersCarouselContent.initiate('newest'))
  await dispatch(endpoints.getTopOffersCarouselContent.initiate('oldest'))
  expect(new Set(addresses())).toEqual(new Set(['/api/v1/content/cms/TopOffersCarousel']))
  expect(Object.keys(getState().api.queries)).toHaveLength(2)
})

test('telemetry learns of the start, and for which entity', async () => {
  answerWith({})
  const { dispatch } = makeStore()
  await dispatch(endpoints.getOfferCarouselContent.initiate('Dog Food'))
  await dispatch(endpoints.getTopProductsContent.initiate({ encodedEntity: 'dog', encodedType: 'category' }))
  expect(log.mock.calls).toEqual([
    ['CMS_API_GET_CAROUSEL_CONTENT_QUERY_STARTED', 'Dog Food'],
    ['CMS_API_GET_TOP_PRODUCTS_CONTENT_QUERY_STARTED', ['dog', 'category']],
  ])
})

test('a document without what its screen needs counts as failed', async () => {
  answerWith({ items: { heading: 'Tap to scan' } })
  // The request layer tells developers of it.
  jest.spyOn(console, 'error').mockImplementation()
  const result = await makeStore().dispatch(endpoints.getTapToScanCopy.initiate())
  expect(result).toMatchObject({ isError: true })
  expect(result.data).toBeUndefined()
})
