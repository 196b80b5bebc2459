import { goBack, start } from './support/app'
import { choose, drag, enter, isGone, press, see, type, until } from './support/hands'
import { phone } from './support/phone'
import { retailer } from './support/retailer'

const isAndroid = process.env.EXPO_OS === 'android'
const closeSearch = 'Navigate back to the previous screen'

test('Android’s own button closes the search on Home, and not the app', async () => {
  await start()
  if (!isAndroid) return
  await type('Search Tovenwick', 'bow')
  await see(closeSearch)
  await goBack()
  await isGone(closeSearch)
  expect(phone.asked).not.toContain('leave')
  await goBack()
  expect(phone.asked).toContain('leave')
})

test('the search over a product leaves its field and its cross free', async () => {
  await press('Search Tovenwick')
  await enter('Search Tovenwick', 'tuna')
  await press(/Dry Dog Food Tuna/)
  await see('Add to basket')
  await type('Search Tovenwick', 'bow')
  await type('Search Tovenwick', 'bowl')
  await isGone('Add to basket')
  await press(closeSearch)
  await isGone(closeSearch)
})

test('a frequency that the basket refused is not sent when the picker only opens and closes', async () => {
  await press('2kg')
  await press(/^one-time purchase/)
  await press('Add to basket')
  await press(/^View basket/)
  await press(/^Save 5% with\s+tidewell/)
  await see('Current frequency is Every 4 weeks')
  await retailer.answer({ path: '/api/v1/basket/*/items/subscription', status: 422, times: 0 })
  await choose('Current frequency is Every 4 weeks', 'Every 8 weeks')
  await see('Updating item frequency failed')
  const sent = await retailer.requests('/items/subscription')

  await press('Current frequency is Every 4 weeks')
  if (!isAndroid) await press('Done')
  // Changes of the basket go one after the other: this one comes after all that the picker had sent.
  await choose('Item quantity 1', '2')
  await see('£28.50')
  expect(await retailer.requests('/items/subscription')).toEqual(sent)
})

test('a finger that goes sideways over the price slider moves a thumb', async () => {
  await start()
  await press('Search Tovenwick')
  await enter('Search Tovenwick', 'dog')
  await press('Filter')
  await press('Price')
  await see('max')
  await drag('price-range', 200)
  await until(async () =>
    (await retailer.requests('/api/v1/search?')).some((line) => line.includes('priceMin')),
  )
})
