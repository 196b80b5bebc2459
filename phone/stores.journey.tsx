import { start } from './support/app'
import { chooseFromMenu, isGone, press, see } from './support/hands'
import { phone } from './support/phone'

const findStores = async () => {
  await start()
  await chooseFromMenu('Find us')
  await press('Search by location')
  await press('Directions, Stockport')
}

test('the nearest stores are found by position, and shown on a map', async () => {
  await findStores()
  expect(phone.asked).toContain('location')
  expect(phone.opened.at(-1)).toMatch(/^(maps|geo):.*Stockport/)

  await press('Map')
  await press('1. Didsbury Vets')
  await press('Store details, Didsbury Vets')
  await see('Opening times')
})

test('a build without a key for Google’s maps has the list alone', async () => {
  delete process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY
  await findStores()
  // Apple's maps need no key.
  await (process.env.EXPO_OS === 'android' ? isGone('Map') : see('Map'))
})
