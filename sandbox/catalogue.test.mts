import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { BasketSummary } from '../src/api/contract/basket.ts'
import type { PetCareCentreSearchResult } from '../src/api/contract/pet-care-centres.ts'
import type { BaseProduct } from '../src/api/contract/product.ts'
import type { WithLists } from '../src/api/contract/with-lists.ts'
import { products } from './catalogue/products.mts'
import type { SearchPage } from './catalogue/search.mts'
import { makeServer } from './core/server.mts'

const app = await makeServer()
after(() => app.close())

type Method = 'GET' | 'POST' | 'PATCH' | 'DELETE'
const call = (method: Method, url: string, payload?: object, session = 'catalogue') =>
  app.inject({
    method,
    url: `/api/v1/${url}`,
    payload,
    headers: { 'ocp-apim-subscription-key': 'any', 'x-sandbox-session': session },
  })
const get = async <T,>(url: string, session?: string) =>
  (await call('GET', url, undefined, session)).json<T>()
const find = (query: Record<string, string>) =>
  get<SearchPage>(`search?${new URLSearchParams({ limit: '100', ...query })}`)

const product = (name: string) => {
  const found = products.find((known) => known.name === name)
  assert.ok(found, name)
  return found
}
const item = (name: string, place: number, quantity = 1) => {
  const { id, variants } = product(name)
  return { baseProductId: id, productId: variants[place]?.id ?? '', quantity }
}

test('filters of one facet widen, those of several narrow, and counts foretell the result', async () => {
  const all = await find({ searchTerm: 'dog food' })
  const brands = all.facets.find(({ value }) => value === 'brands_attr')?.values ?? []
  const [first, second] = brands
  assert.ok(first && second)
  const one = await find({ searchTerm: 'dog food', filters: `brands_attr-${first.name}` })
  assert.equal(one.count, first.count)
  const both = await find({
    searchTerm: 'dog food',
    filters: `brands_attr-${first.name}-brands_attr-${second.name}`,
  })
  assert.equal(both.count, first.count + second.count)
  const narrowed = await find({ searchTerm: 'dog food', filters: `brands_attr-${first.name}-on_offer-Yes` })
  assert.ok(narrowed.count <= first.count && narrowed.products.every(({ onOffer }) => onOffer === 'Yes'))
  const selected = one.facets.flatMap(({ values }) => values.filter((option) => option.selected))
  assert.deepEqual(
    selected.map(({ name }) => name),
    [first.name],
  )
})

test('an option may hold a hyphen, and a category may be named by its slug', async () => {
  const hyphen = await find({ filters: 'brands_attr-Wag%2Da%2DLong' })
  assert.ok(hyphen.count > 3 && hyphen.products.every(({ name }) => name.startsWith('Wag-a-Long')))
  const [byName, bySlug] = [
    await find({ filters: 'category-Dog%20food' }),
    await find({ filters: 'category-dog%2Dfood' }),
  ]
  assert.ok(byName.count > 20)
  assert.equal(byName.count, bySlug.count)
})

test('prices filter and sort, and pages fit together', async () => {
  const cheap = await find({ filters: 'priceMin-5-priceMax-10', sortBy: 'price-low-to-high' })
  const lowest = cheap.products.map(({ price }) => price.min ?? 0)
  assert.deepEqual(
    lowest,
    lowest.toSorted((one, other) => one - other),
  )
  assert.ok(cheap.products.every(({ price }) => (price.max ?? 0) >= 5 && (price.min ?? 99) <= 10))
  const pages = await Promise.all(
    ['0', '20', '40'].map((offset) => find({ searchTerm: '*', limit: '20', offset })),
  )
  assert.equal(
    new Set(pages.flatMap((page) => page.products.map(({ baseProductId }) => baseProductId))).size,
    60,
  )
  assert.equal((await call('GET', 'search?limit=none')).statusCode, 400)
})

test('a shelf with copies gives a long list whose products open', async () => {
  const patch = { method: 'PATCH', url: '/sandbox/state/shelf', payload: { copies: 3 } } as const
  await app.inject({ ...patch, headers: { 'x-sandbox-session': 'long' } })
  const { count, products: last } = await get<SearchPage>('search?searchTerm=*&limit=1&offset=600', 'long')
  assert.ok(count > 600)
  const id = last[0]?.baseProductId ?? ''
  assert.equal((await get<BaseProduct>(`product/${id}`, 'long')).baseProductId, id)
})

test('every product has a page with a price and pictures that are there', async () => {
  for (const { id, range } of products) {
    const page = await get<BaseProduct>(`product/${id}`)
    assert.ok(
      page.products.every(({ prices }) => prices.length > 0),
      page.name,
    )
    assert.ok(range.bare || page.imageUrls.length > 1, page.name)
    for (const url of page.imageUrls)
      assert.equal((await app.inject({ url: new URL(url).pathname })).statusCode, 200)
  }
})

const openBasket = async () => {
  const created = await call('POST', 'basket/create')
  assert.equal(created.statusCode, 201)
  return `basket/${String(created.headers.location).split('/').at(-1)}`
}

test('a basket adds up: reductions, offers on several, repeat delivery and codes', async () => {
  const basket = await openBasket()
  const add = (body: object, way = 'one-time-purchase') => call('POST', `${basket}/items/${way}`, body)
  // 3 for 2: the cheapest is free, across the products of the offer.
  await add(item('Acorn & Antler Training Treats Chicken', 1, 2))
  await add(item('Acorn & Antler Training Treats Duck', 0))
  assert.equal((await get<BasketSummary>(`${basket}/summary`)).totalPrice, 11)
  // The same thing again is the same line.
  const again = await add(item('Acorn & Antler Training Treats Duck', 0))
  assert.deepEqual(again.json<{ count: number }>().count, 4)
  assert.equal((await get<BasketSummary>(`${basket}/summary`)).items.length, 2)
  // 5% less on repeat delivery.
  const repeat = { frequency: 4, frequencyType: 'Weeks', subscriptionType: 'Tidewell' }
  await add({ ...item('Barkwell Everyday Dry Dog Food Beef', 1), ...repeat }, 'subscription')
  const summary = await get<BasketSummary>(`${basket}/summary`)
  const line = summary.items.at(-1)
  assert.deepEqual(
    [line?.price, line?.promotionPrice, line?.productDiscountType],
    [19.5, 18.53, 'Tidewell, Promotion'],
  )
  const before = summary.totalPrice
  assert.equal((await call('POST', `${basket}/discount-code`, { discountCode: 'FIVER' })).statusCode, 204)
  const after = await get<BasketSummary>(`${basket}/summary`)
  assert.equal(Math.round((before - after.totalPrice) * 100), 500)
  assert.equal(after.totalRemainingForFreeDelivery, Number((45 - after.totalPrice).toFixed(2)))
  assert.equal((await call('DELETE', `${basket}/discount-code/FIVER`)).statusCode, 204)
  const removed = await call('DELETE', `${basket}/items/${line?.basketItemId}`)
  assert.deepEqual(removed.json(), { value: { count: 4 } })
})

test('several in an offer never cost less than one of them', () => {
  const tooDear = products.filter(
    ({ promotion, variants }) =>
      promotion?.kind === 'bundle' && variants.some(({ pence }) => (pence ?? 0) >= promotion.pence),
  )
  assert.deepEqual(
    tooDear.map(({ name }) => name),
    [],
  )
})

test('a basket refuses what can’t be sold that way', async () => {
  const basket = await openBasket()
  const food = 'Barkwell Everyday Dry Dog Food Beef'
  const repeat = { frequency: 4, frequencyType: 'Weeks', subscriptionType: 'Tidewell' }
  const cases: [what: string, status: number, way: string, body: object][] = [
    ['out of stock', 422, 'one-time-purchase', item('Oakridge Smoked Marrowbone', 2)],
    ['without a price', 422, 'one-time-purchase', item('Sunstone Oak Vivarium', 2)],
    ['repeat only', 422, 'one-time-purchase', item('Veltano Joint Care Supplement Green-Lipped Mussel', 0)],
    ['once only', 422, 'subscription', { ...item('Wag-a-Long Folding Dog Crate', 0), ...repeat }],
    ['another interval', 422, 'subscription', { ...item(food, 0), ...repeat, frequency: 5 }],
    ['too many', 422, 'one-time-purchase', item(food, 0, 100)],
    ['another product’s variant', 404, 'one-time-purchase', { ...item(food, 0), baseProductId: '900100' }],
    ['no quantity', 400, 'one-time-purchase', { ...item(food, 0), quantity: undefined }],
  ]
  for (const [what, status, way, body] of cases)
    assert.equal((await call('POST', `${basket}/items/${way}`, body)).statusCode, status, what)
  assert.equal((await call('POST', `${basket}/discount-code`, { discountCode: 'paws10' })).statusCode, 404)
  assert.equal((await get<BasketSummary>(`${basket}/summary`)).count, 0)
})

test('stock that sinks later becomes a warning of the basket', async () => {
  const basket = await openBasket()
  const treats = item('Acorn & Antler Training Treats Chicken', 0, 5)
  await call('POST', `${basket}/items/one-time-purchase`, treats)
  await app.inject({
    method: 'PATCH',
    url: '/sandbox/state/stock',
    payload: { [treats.productId]: { delivery: 2, collection: 0 } },
    headers: { 'x-sandbox-session': 'catalogue' },
  })
  const summary = await get<BasketSummary>(`${basket}/summary`)
  assert.deepEqual(
    [summary.homeDeliveryWarnings, summary.clickAndCollectWarnings],
    [['Limited'], ['OutOfStock']],
  )
})

test('centres come nearest first and only of the wanted kind', async () => {
  type Centre = WithLists<PetCareCentreSearchResult>
  const search = (query: string) => get<{ petCareCentres: Centre[] }>(`pet-care-centres/search?${query}`)
  const near = await search('postcode=SK1%203AA&retail=true&vets=false&groom=false')
  assert.equal(near.petCareCentres[0]?.name, 'Stockport')
  const miles = near.petCareCentres.map(({ milesFromSearchPoint }) => Number.parseFloat(milesFromSearchPoint))
  assert.deepEqual(
    miles,
    miles.toSorted((one, other) => one - other),
  )
  assert.ok(near.petCareCentres.every(({ availableServices }) => availableServices.includes('Retail')))
  assert.deepEqual((await search('city=Nowhere')).petCareCentres, [])
  assert.equal((await call('GET', 'pet-care-centres/search?retail=true')).statusCode, 400)
})
