import { start } from './support/app'
import { press, see, until } from './support/hands'
import { phone } from './support/phone'
import { retailer } from './support/retailer'
import { startAsHannah } from './support/steps'

test('a customer signs in, closes the app and is still known', async () => {
  await startAsHannah()
  await start()
  await see('Hannah')
})

test('a connection lost while the sign-in is renewed signs nobody out', async () => {
  await retailer.expireTokens()
  phone.unreachable = /\/token$/
  await press('Support')
  await until(() => phone.lost.length > 0)
  phone.unreachable = undefined
  await start()
  await see('Hannah')
})
