/*
 * Drives search and listing pages through a browser: suggestions, sorting, filters, paging,
 * failures and the way back from a product. The short locators at the top match shown elements
 * only, because a screen that was left can still hold the same test ids. The `sandbox` fixture
 * steers the server, holding or refusing answers, and lists the requests that it received. An
 * answer has to be arranged before the step that is meant to run into it, so the order of lines
 * within a test matters.
 */
import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

type Point = { x: number; y: number }

/** Screens that lie below stay in the page, out of sight. */
const visible = (page: Page, id: string | RegExp) => page.getByTestId(id).filter({ visible: true })
const field = (page: Page) => page.getByRole('searchbox').filter({ visible: true })
/**
 * The pattern is anchored at both ends, so only ids that finish with the number count as tiles.
 */
const tiles = (page: Page) => visible(page, /^product-tile-\d+$/)
/**
 * The index counts from 0. A string id has to match in full, so 4 does not find tile 45.
 */
const tile = (page: Page, index: number) => visible(page, `product-tile-${index}`)
const count = (page: Page) => visible(page, 'products-count-button')
const openFilters = (page: Page) => page.getByRole('button', { name: 'Press to open filters' }).click()
const viewResults = (page: Page) => page.getByRole('button', { name: 'View results' }).click()
const section = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/**
 * Sends raw touch events over the DevTools protocol, because Playwright's own touchscreen can tap
 * but not drag. This ties the test to Chromium. `by` is the distance to travel, not the point to
 * end at.
 */
const swipe = async (page: Page, { x, y }: Point, by: Point) => {
  const session = await page.context().newCDPSession(page)
  // A touch that ends must carry an empty list of points, which is why the points are a rest
  // parameter and the last call passes none.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x, y })
  // Ten moves, as a real finger would make them: with `by.y` at -120 each goes 12 pixels up. The
  // rounded sum reaches 0.9999999999999999 at the tenth step, so the last move still passes the
  // test against 1.
  for (let part = 0.1; part <= 1; part += 0.1)
    await touch('touchMove', { x: x + by.x * part, y: y + by.y * part })
  await touch('touchEnd')
}

/**
 * Scrolls down until the tile is on screen. It never scrolls up, so a tile that is already above
 * the viewport is not found.
 */
const scrollTo = async (page: Page, index: number) => {
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 500)
  // Each failed round scrolls 700 pixels further, which gives a list that loads as it goes the
  // time to grow.
  await expect(async () => {
    await page.mouse.wheel(0, 700)
    // The short wait keeps a round quick; the usual timeout for an expectation would be spent in
    // full after each turn of the wheel.
    await expect(tile(page, index)).toBeInViewport({ timeout: 300 })
  }).toPass()
}

test('a suggestion leads to its results, and the cross back to where one was', async ({ page, sandbox }) => {
  await page.goto('/shop/search/hay')
  await expect(tile(page, 0)).toBeVisible()
  await field(page).click()
  // Types key by key, with pauses, so that the suggestions meet a term that grows as it would
  // under a person's hands.
  await field(page).pressSequentially('cat', { delay: 30 })
  const suggestions = visible(page, 'search-suggestion-list')
  await expect(
    suggestions.getByRole('button', { name: 'Perform search for cat food', exact: true }),
  ).toBeVisible()
  await page.getByRole('button', { name: 'Navigate back to the previous screen' }).click()
  await expect(suggestions).toBeHidden()
  await expect(visible(page, 'search-results-for')).toHaveText('Results for “hay”')
  // Still only the request for the first results: neither typing nor going back searched again.
  expect(await sandbox.requests('GET /api/v1/search?')).toHaveLength(1)

  await visible(page, 'search-bar-clear-icon').click()
  // Types into whatever has the focus, so this also needs the clear icon to leave the focus in the
  // field.
  await page.keyboard.type('cat toys')
  await suggestions.getByRole('button').first().click()
  await expect(visible(page, 'search-results-for')).toHaveText('Results for “cat toys”')
  // Once a suggestion is followed the term lives in the heading and the address, and the field is
  // empty again.
  await expect(field(page)).toHaveValue('')
  await expect(page).toHaveURL('/shop/search/cat%20toys')
})

test('a late answer never covers what is asked for now', async ({ page, sandbox }) => {
  await page.goto('/shop/search/dog')
  await expect(tile(page, 0)).toBeVisible()
  // Holds back the answer to the first change of sort, so that the second one overtakes it.
  await sandbox.answer({ path: '/api/v1/search', hold: true })
  await visible(page, 'sort-picker').selectOption('Price: high to low')
  // The skeleton shows that the first change has taken effect. Without this wait the two choices
  // could fall together and nothing would be late.
  await expect(visible(page, 'skeleton')).toBeVisible()
  await visible(page, 'sort-picker').selectOption('Price: low to high')
  await expect(tile(page, 0)).toBeVisible()
  // Read before the release, as the text that the late answer must not replace.
  const cheapest = await tile(page, 0).textContent()
  await sandbox.release()
  await expect(visible(page, 'sort-picker').locator('option:checked')).toHaveText('Price: low to high')
  await expect(tile(page, 0)).toHaveText(cheapest ?? '')
})

test('a single hit opens its product; nothing found says so', async ({ page }) => {
  await page.goto('/shop/search/zzzqqq')
  await expect(page.getByText('Sorry, we didn’t find any results')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Press to open filters' })).toBeDisabled()
  await field(page).fill('hedgehog ')
  await field(page).press('Enter')
  // The shopper lands on the product itself, without choosing from a list, and the space after the
  // term does no harm.
  await expect(page).toHaveURL(/\/shop\/product\//)
})

test('brand, price and sort narrow the results, and stay for the way back from a product', async ({
  page,
}) => {
  await page.goto('/shop/search/dog')
  await expect(count(page)).toHaveText('Products (114)')
  await openFilters(page)
  await section(page, 'Brand')
  await page.getByRole('checkbox', { name: 'Barkwell' }).click()
  await page.getByRole('checkbox', { name: 'Tovenwick' }).click()
  // The button counts ahead: two brands together leave 19 of the 114 products before the filters
  // are closed.
  await expect(page.getByRole('button', { name: 'View results' })).toHaveText('View (19)')
  await section(page, 'Price')
  // The range is asked for although the filters close before the slider has rested.
  await page.getByRole('slider').last().press('ArrowLeft')
  await viewResults(page)
  // Two brands and the price range make three.
  await expect(page.getByTestId('badge-label')).toHaveText('3')

  await visible(page, 'sort-picker').selectOption('Price: low to high')
  // One step down from the highest price drops none of the 19, so the count alone would not show
  // that the range is set; the badge does.
  await expect(count(page)).toHaveText('Products (19)')
  await tile(page, 1).getByRole('link').click()
  await expect(page).toHaveURL(/\/shop\/product\//)
  // Filters and sort must both survive the trip to the product.
  await page.goBack()
  await expect(count(page)).toHaveText('Products (19)')
  await expect(visible(page, 'sort-picker').locator('option:checked')).toHaveText('Price: low to high')

  await openFilters(page)
  await page.getByRole('button', { name: 'Clear all filters' }).click()
  await expect(page.getByRole('button', { name: 'View results' })).toHaveText('View (114)')
  // A reload must not bring the cleared filters back.
  await page.reload()
  await expect(count(page)).toHaveText('Products (114)')
})

test('a finger that scrolls past the price slider leaves it alone, and one that goes sideways moves a thumb', async ({
  page,
}) => {
  await page.goto('/shop/search/dog')
  await openFilters(page)
  await section(page, 'Price')
  const [lowest, highest] = [page.getByRole('slider').first(), page.getByRole('slider').last()]
  const top = Number(await highest.getAttribute('aria-valuenow'))
  const [left, right] = [await lowest.boundingBox(), await highest.boundingBox()]
  // A box is null for an element that is not visible; stopping here also lets the sums below do
  // without null checks.
  if (!left || !right) throw new Error('The slider has no thumbs')
  const y = left.y + left.height / 2
  // Between the thumbs but nearer the lower one: with thumbs at 40 and 240 this is 90. A touch
  // that the slider took for its own would show there.
  const quarter = left.x + (right.x - left.x) / 4

  await swipe(page, { x: quarter, y }, { x: 0, y: -120 })
  // The upward swipe may have scrolled the page, so the height measured before it no longer holds.
  await lowest.scrollIntoViewIfNeeded()
  const now = await lowest.boundingBox()
  // Starts just inside the upper thumb and goes half the track to the left. The 15 pixels down
  // make it slightly slanted, as a finger is, yet still mostly sideways.
  await swipe(page, { x: right.x + 5, y: (now?.y ?? 0) + 10 }, { x: (left.x - right.x) / 2, y: 15 })
  await expect(highest).not.toHaveAttribute('aria-valuenow', String(top))
  // Covers both gestures: the scroll past did not move the lower thumb, and the drag moved only
  // the upper one.
  await expect(lowest).toHaveAttribute('aria-valuenow', '0')
  // A mouse points at a price.
  await page.mouse.click(quarter, (now?.y ?? 0) + 10)
  await expect(lowest).not.toHaveAttribute('aria-valuenow', '0')
})

test('page after page loads on the way down, and the place is kept', async ({ page, sandbox }) => {
  await sandbox.change('shelf', { copies: 3 })
  await page.goto('/shop/search/dog')
  await scrollTo(page, 45)
  const name = await tile(page, 45).textContent()
  await tile(page, 45).getByRole('link').click()
  await expect(page).toHaveURL(/\/shop\/product\//)
  await page.goBack()
  // No scrolling comes before this check, so going back has to restore the position by itself.
  await expect(tile(page, 45)).toBeInViewport()
  await expect(tile(page, 45)).toHaveText(name ?? '')
  // The filters show the same answer: they don't cut the list.
  await openFilters(page)
  await viewResults(page)
  await scrollTo(page, 45)
  const asked = await sandbox.requests('GET /api/v1/search?')
  const offsets = asked.map(({ path }) => /offset=(\d+)/.exec(path)?.[1])
  // A set drops repeats, so offsets of 0, 20, 20 would shrink to 0, 20 and fail. No page may be
  // asked for twice, neither after the way back nor after the filters.
  expect(offsets).toEqual([...new Set(offsets)])
})

test('each results screen comes back with its own filters and sort', async ({ page }) => {
  // Encoding turns the slashes into %2F, so the whole id stays one segment of the path.
  await page.goto(`/shop/listing/${encodeURIComponent('product/listing/dog/dog-food')}`)
  await expect(visible(page, 'category-hero-title')).toHaveText('Dog food')
  await expect(page.getByText('51 results')).toBeVisible()
  await visible(page, 'category-hero-btns').getByRole('button', { name: 'Puppy food' }).click()
  await expect(visible(page, 'category-hero-title')).toBeHidden()
  await expect(tiles(page).first()).toBeVisible()
  await visible(page, 'sort-picker').selectOption('Newest')
  await expect(tiles(page).first()).toBeVisible()
  await expect(visible(page, 'sort-picker').locator('option:checked')).toHaveText('Newest')
  // The sort chosen on the narrower listing must not spread to the one it was opened from.
  await page.goBack()
  await expect(page.getByText('51 results')).toBeVisible()
  await expect(visible(page, 'sort-picker').locator('option:checked')).toHaveText('Best match')
})

test.describe('with a failing server', () => {
  test('a search that fails leads nowhere, though it worked before', async ({ page, sandbox }) => {
    await page.goto('/shop/search/hay')
    // Does not wait for the outcome, since the last call is expected to stay where it is.
    const search = async (term: string) => {
      await field(page).fill(term)
      await field(page).press('Enter')
    }
    // Ends on 'dog', so that repeating 'cat' below is a real move, to a term that has already
    // succeeded once.
    for (const term of ['cat', 'dog']) {
      await search(term)
      await expect(page).toHaveURL(`/shop/search/${term}`)
    }
    await sandbox.answer({ path: '/api/v1/search', status: 500 })
    await search('cat')
    await expect(page.getByText('Something went wrong, please try again').first()).toBeVisible()
    await expect(page).toHaveURL('/shop/search/dog')
  })

  test('a search can be tried again, and so can a further page', async ({ page, sandbox }) => {
    // Without `times` the refusal is used up by the first load, and trying again succeeds.
    await sandbox.answer({ path: '/api/v1/search', status: 400 })
    await page.goto('/shop/search/dog')
    const again = page.getByRole('button', { name: 'Try again' })
    await again.click()
    await expect(tile(page, 0)).toBeVisible()
    await expect(again).toBeHidden()

    await sandbox.answer({ path: '/api/v1/search', status: 400 })
    // The tiles already loaded stay while the next page is refused; tile 25 below needs the retry
    // to have worked.
    await scrollTo(page, 19)
    await again.click()
    await scrollTo(page, 25)
  })

  test('a filter that is refused can be taken back, and names nothing any more', async ({
    page,
    sandbox,
  }) => {
    await page.goto('/shop/brands')
    await page.getByText('Barkwell', { exact: true }).first().click()
    const name = visible(page, 'search-results-for')
    await expect(name).toHaveText('Barkwell')
    await openFilters(page)
    await page.getByRole('button', { name: /Brand/ }).first().click()
    // The brand page arrives with its own brand ticked, so this click takes it off.
    await page.getByRole('checkbox', { name: 'Barkwell' }).click()
    // With `times: 0` the refusals last until `answerAsUsual`.
    await sandbox.answer({ path: '/api/v1/search', status: 400, times: 0 })
    await page.getByRole('checkbox', { name: 'Tovenwick' }).click()
    await viewResults(page)
    // The name follows the chosen filters even though their results were refused.
    await expect(name).toHaveText('Tovenwick')
    await sandbox.answerAsUsual()
    await openFilters(page)
    await page.getByRole('button', { name: 'Clear all filters' }).click()
    await viewResults(page)
    await expect(tile(page, 0)).toBeVisible()
    await expect(name).toBeHidden()
  })
})

test('results that the shop has named keep their name when they are filtered', async ({ page }) => {
  await page.goto('/pets/tidewell')
  await page.getByRole('button', { name: 'Shop now' }).last().click()
  const name = visible(page, 'search-results-for')
  await expect(name).toHaveText('Available on tidewell')
  await openFilters(page)
  await page.getByRole('button', { name: /Brand/ }).first().click()
  await page.getByRole('checkbox', { name: 'Barkwell' }).click()
  await viewResults(page)
  // The filter's name is put before the one the shop gave, and does not replace it.
  await expect(name).toHaveText('Barkwell, Available on tidewell')
})

test('the keyboard alone finds a product', async ({ page }) => {
  await page.goto('/shop/search/hay')
  await expect(tile(page, 0)).toBeVisible()
  await field(page).focus()
  await page.keyboard.type('ca')
  const first = visible(page, 'search-suggestion-list').getByRole('button').first()
  await expect(first).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(first).toBeHidden()
  // Escape has to leave both text and focus alone: this single letter turns 'ca' into 'cat' and
  // brings the list back.
  await page.keyboard.type('t')
  await expect(first).toBeVisible()
  // What the suggestions cover is out of reach.
  await page.keyboard.press('Tab')
  await expect(first).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(visible(page, 'search-results-for')).toContainText('cat')
})
