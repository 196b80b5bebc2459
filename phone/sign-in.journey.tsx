import { library, start } from './support/app'
import { press, see, until } from './support/hands'
import { phone } from './support/phone'
import { retailer } from './support/retailer'
import { signInAs } from './support/steps'

test('what gets no answer ends, and is tried again', async () => {
  signInAs({ person: 'hannah.whitcombe@example.com' })
  await start()
  await see('Join today')
  phone.silent = /\/token$|HomeOfHelp/
  await press('Sign in')
  await see(/^Something went wrong/)
  await press('Sign in')
  await press('Support')
  await until(() => phone.lost.length === 3)
  phone.silent = undefined
  await see('The home of help')
})

test('a customer who presses “Sign in” twice signs in once, closes the app and is still known', async () => {
  signInAs({ person: 'hannah.whitcombe@example.com' })
  const { browse } = phone
  let pages = 0
  let goOn = () => {}
  const pressedTwice = new Promise<void>((resolve) => (goOn = resolve))
  phone.browse = async (url) => {
    pages += 1
    await pressedTwice
    // For the password, say.
    phone.lookElsewhere()
    return browse(url)
  }
  await start()
  await see('Join today')
  await press('Sign in')
  await press('Sign in')
  goOn()
  await see('Hannah')
  expect(pages).toBe(1)
  expect(library().screen.queryByText(/^Something went wrong/)).toBeNull()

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
