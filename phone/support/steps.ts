import { start } from './app'
import { enter, press, see } from './hands'
import { phone } from './phone'

/** Fills in the sign-in page: as a demo customer (`person`), or with an `email` and its `password`. */
export const signInAs = (form: Record<string, string>) => {
  phone.browse = async (url) => {
    const answer = await phone.send(url, {
      method: 'POST',
      redirect: 'manual',
      body: new URLSearchParams(form).toString(),
      headers: [['content-type', 'application/x-www-form-urlencoded']],
    })
    return answer.headers.get('location') ?? ''
  }
}

/** Starts the app and signs a demo customer in. */
export const startAs = async (firstName: string, lastName: string) => {
  signInAs({ person: `${firstName}.${lastName}@example.com`.toLowerCase() })
  await start()
  await see('Join today')
  await press('Sign in')
  await see(firstName)
}

/** She has a saved card and address. */
export const startAsHannah = () => startAs('Hannah', 'Whitcombe')

export const addBowlToBasket = async () => {
  await press('Search Tovenwick')
  await enter('Search Tovenwick', 'bowl')
  await press('Tovenwick Slow Feeder Bowl')
  await press('Green')
  await press('Add to basket')
  await press(/^View basket/)
}
