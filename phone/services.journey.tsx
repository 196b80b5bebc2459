import { start } from './support/app'
import { chooseFromMenu, press } from './support/hands'
import { phone } from './support/phone'

test.each([
  ['Grooming', 'Book now', 'clipwell/login'],
  ['Pet Insurance', 'Get a quote', 'petplan/step-1'],
])('%s: "%s" leads out of the app', async (service, action, address) => {
  await start()
  await chooseFromMenu(service)
  await press(action)
  expect(phone.opened.at(-1)).toContain(address)
})
