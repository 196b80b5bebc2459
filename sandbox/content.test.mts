/*
 * Runs the content routes against one shared server, handing requests straight to it with inject,
 * so no port is opened. The tests follow what the documents name, such as picture addresses and
 * menu listings, and ask the same server whether those lead anywhere.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { ExploreMenuNode, TopProductsContent } from '../src/api/contract/content.ts'
import { makeServer } from './core/server.mts'

const app = await makeServer()
after(() => app.close())

const get = (url: string) => app.inject({ url, headers: { 'ocp-apim-subscription-key': 'any' } })
const content = async <T,>(path: string) => (await get(`/api/v1/content/${path}`)).json<T>()

const pages = [
  'static/SiteNavigationAllMenus',
  'static/SiteNavigationCategories?entity=dog-food',
  'static/SiteNavigationSupportHomeOfHelp',
  'static/SiteNavigationSupportHereToHelp',
  'static/BookingsNavigation',
  'static/TapToScanCopy',
  'static/FamilyMarketingPreferencesCopy',
  'static/PetTypeItems',
  'cms/BrandPage?entity=Wildbourne',
  'cms/BannerCarousel?entity=cat',
  'cms/WhatsOnCard?entity=cat',
  'cms/MarketingCarousel?entity=home',
  'cms/TopOffersCarousel',
  'top-products?entity=dog&type=category',
]

test('every picture that content names is there', async () => {
  const documents = await Promise.all(pages.map(async (page) => JSON.stringify(await content(page))))
  const addresses = new Set(documents.join().match(/(?<="http:\/\/[^/"]+)\/cdn\/[^"]+/g))
  // Without a minimum, a pattern that matched nothing would leave the missing list empty and the
  // test would pass.
  assert.ok(addresses.size > 50)
  const missing = []
  for (const address of addresses) if ((await get(address)).statusCode !== 200) missing.push(address)
  assert.deepEqual(missing, [])
})

test('a picture comes as WebP to those who can read it', async () => {
  const url = '/cdn/images/dog-green.png'
  const [browser, phone] = await Promise.all([
    app.inject({ url, headers: { accept: 'image/webp,*/*' } }),
    app.inject({ url }),
  ])
  // A WebP file is a RIFF container with its format name in bytes 8 to 11; a PNG has its name in
  // bytes 1 to 3. Latin1 reads one character per byte.
  assert.equal(browser.rawPayload.toString('latin1', 8, 12), 'WEBP')
  assert.equal(phone.rawPayload.toString('latin1', 1, 4), 'PNG')
})

test('every listing of the shop menu has products', async () => {
  // A node with items counts only through its descendants, and its own target is ignored; one
  // without items gives its target, or nothing.
  const leaves = ({ items, target }: ExploreMenuNode): string[] =>
    items?.flatMap(leaves) ?? (target?.value ? [target.value] : [])
  const menu = await content<ExploreMenuNode>('static/SiteNavigationAllMenus')
  const listings = leaves(menu).filter((path) => path.startsWith('product/listing/'))
  assert.ok(listings.length > 30)
  for (const path of listings) {
    const filters = path.split('filters=')[1] ?? ''
    // Encoding keeps any & or = inside the filters in this one query parameter.
    const found = await get(`/api/v1/search?searchTerm=*&filters=${encodeURIComponent(filters)}`)
    assert.ok(found.json<{ count: number }>().count > 0, path)
  }
})

test('a brand’s best sellers are its own, in order, however often its name was escaped', async () => {
  // The second spelling is the first escaped again: % becomes %25, so %20 turns into %2520 and one
  // round of decoding still leaves escapes.
  for (const entity of ['Acorn%20%26%20Antler', 'Acorn%2520%2526%2520Antler']) {
    const { products } = await content<TopProductsContent>(`top-products?type=brand&entity=${entity}`)
    // The length is checked as well because every is true for an empty list.
    assert.ok(products.length > 0 && products.every(({ name }) => name.startsWith('Acorn & Antler')))
    assert.deepEqual(
      products.map(({ productRank }) => productRank),
      products.map((_, index) => index + 1),
    )
  }
})
