import type * as Library from '@testing-library/react-native'

import { phone } from './phone'

/** Looked up each time: a new start of the app has React anew, and with it this library. */
export const library = () => require('@testing-library/react-native/pure') as typeof Library

/** Said of the tests themselves: answers arrive outside React's `act`, and no native element takes the focus. */
const ofTests = /not wrapped in act|dispatchCommand/
const errors: string[] = []
let expected: RegExp | undefined

/** Errors of the app fail a journey, but for those that match; so does whatever it asks of somebody else's server. */
export const expectErrors = (those: RegExp) => {
  expected = those
}

beforeAll(() => {
  jest.spyOn(console, 'error').mockImplementation((...words: unknown[]) => {
    const text = words.map((word) => (word instanceof Error ? word.stack : String(word))).join(' ')
    if (!ofTests.test(text) && !expected?.test(text)) errors.push(text)
  })
  // That a development build is slow is no news.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined)
})
afterEach(() => expect([...errors.splice(0), ...phone.strangers.splice(0)]).toEqual([]))
afterAll(() => library().cleanup())

/** Leaves on the phone what the app keeps of somebody who has seen the tutorial. */
const rememberTutorial = () => {
  const { PERSISTED_STATE_VERSION } = require('@/app/migrations') as typeof import('@/app/migrations')
  const record = {
    onboardingTutorial: JSON.stringify({ onboardingTutorialHasBeenShown: true }),
    _persist: JSON.stringify({ version: PERSISTED_STATE_VERSION, rehydrated: true }),
  }
  phone.disk.set('app', new Map([['root', JSON.stringify(record)]]))
}

type Start = { link?: string; tutorial?: boolean }

/** What happens from now on, happens while the app is closed. */
export const close = async () => {
  const { length } = errors
  await library().cleanup()
  phone.endApp()
  // A phone ends an app at once. Here it is taken apart, and a step that it still tries then is no fault.
  errors.splice(length)
}

/**
 * Starts the app as a phone does after it was closed: only what was stored is still there. The first start greets
 * nobody with the tutorial, unless it is asked for.
 */
export const start = async ({ link, tutorial = false }: Start = {}) => {
  await close()
  jest.resetModules()
  // React Native's classes, such as that of signals, take only each other.
  require('react-native/Libraries/Core/setUpXHR')
  require('expo')
  if (!phone.disk.size && !tutorial) rememberTutorial()
  phone.prepare(link)
  const { App } = require('@/app/app') as typeof import('@/app/app')
  await library().render(<App />)
}

/** Follows a link in another app that leads to this one. */
export const follow = (link: string) => library().act(async () => phone.openLink(link))

/** Android's own way back. */
export const goBack = () =>
  library().act(async () => {
    const { DeviceEventEmitter } = require('react-native') as typeof import('react-native')
    DeviceEventEmitter.emit('hardwareBackPress')
  })
