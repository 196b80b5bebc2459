import { follow, goBack, start } from './support/app'
import { chooseFromMenu, isGone, press, scroll, see, until } from './support/hands'
import { phone } from './support/phone'

const isAndroid = process.env.EXPO_OS === 'android'

test('a newcomer sees the tutorial, and only once', async () => {
  await start({ tutorial: true })
  await press('Next')
  await press('Skip for now')
  await isGone('Skip for now')
  await start()
  await see('Join today')
  await isGone('Skip for now')
})

test('iOS asks about tracking, and each system lets the customer rate the app in its own way', async () => {
  if (!isAndroid) await until(() => phone.asked.includes('tracking'))
  await chooseFromMenu('Rate the app')
  await until(() => (isAndroid ? phone.asked.includes('review') : /apps.apple/.test(phone.opened.join())))
})

test('a page of the web opens in a sheet', async () => {
  await press('Support')
  await press('Live chat')
  await press('Start a chat')
  await scroll('Live chat')
  await press('Dismiss action sheet')
  await isGone('Dismiss action sheet')
})

test('a sheet and a question give way to what a link opens', async () => {
  await press('Start a chat')
  await see('Dismiss action sheet')
  await follow('vorne://open/register')
  await isGone('Dismiss action sheet')
  await press('Create an account')
  await see('First name')
  await press('Exit register and return to account screen')
  await see('Discard details?')
  await isGone('First name')
  await follow('vorne://open/checkout')
  await isGone('Discard details?')
  await see('Your basket is empty.')
})

test('the card scanner notices that the camera was allowed in the settings', async () => {
  await start({ link: 'vorne://open/register' })
  await press('Create an account')
  await press(/already have a .*card/i)
  await press('Scan your Tovenwick Club card')
  await see(/^Please enable camera permissions/)
  phone.allowsCamera = true
  phone.lookElsewhere()
  await isGone(/^Please enable camera permissions/)
})

test('a link opens the sign-in screen, and Android’s own button leads back', async () => {
  await follow('vorne://open/register')
  await see('Create an account')
  if (!isAndroid) return
  await goBack()
  await isGone('Create an account')
})

test('a link starts the app where it leads', async () => {
  await start({ link: 'vorne://open/register' })
  await see('Create an account')
})
