import { follow, goBack, start } from './support/app'
import { chooseFromMenu, isGone, press, see, until } from './support/hands'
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
  await press('Dismiss action sheet')
  await isGone('Dismiss action sheet')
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
