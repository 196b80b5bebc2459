import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'

import { library } from './support/app'
import { isGone, press, scroll, see, until } from './support/hands'
import { phone } from './support/phone'

test('a sheet’s page scrolls, talks to the app, leads to others and comes back when it is lost', async () => {
  const site = createServer((_request, answer) => {
    answer.end('<script>window.ReactNativeWebView.postMessage("Hello")</script>')
  }).listen(0, '127.0.0.1')
  await new Promise((isReady) => site.once('listening', isReady))
  const uri = `http://127.0.0.1:${(site.address() as AddressInfo).port}/bank`
  phone.prepare()
  phone.isLaunching = false
  const { registerSheet, SheetManager, SheetProvider } =
    require('react-native-actions-sheet') as typeof import('react-native-actions-sheet')
  const { BottomSheet } =
    require('@/components/bottom-sheet/bottom-sheet') as typeof import('@/components/bottom-sheet/bottom-sheet')
  const { WebPage } = require('@/platform/web-page') as typeof import('@/platform/web-page')
  const onMessage = jest.fn()
  const script = 'document.head.appendChild({ name: "viewport" })'
  registerSheet('bank', () => (
    <BottomSheet id="bank" header={{ title: 'Your bank' }}>
      <WebPage uri={uri} title="Bank" onMessage={onMessage} />
      <WebPage uri={uri} title="Bank" injectedJavaScript={script} />
    </BottomSheet>
  ))
  await library().render(<SheetProvider />)
  await library().act(async () => void SheetManager.show('bank' as never))
  await scroll('Your bank')
  await until(() => phone.page.address === uri)
  expect(phone.page.head).toEqual([{ name: 'viewport' }])
  await until(() => onMessage.mock.calls.length > 0)
  expect(onMessage).toHaveBeenCalledWith('Hello')

  await phone.page.follow('northgate://approve')
  // Pages may open a window before they have an address for it.
  await phone.page.openWindow('')
  await phone.page.openWindow('https://northgate.example/help')
  expect(phone.opened).toEqual(['northgate://approve', 'https://northgate.example/help'])
  const { page } = phone
  page.end()
  await until(() => phone.page !== page && phone.page.address === uri)

  phone.unreachable = /bank/
  await phone.page.follow(uri)
  await see(/^This couldn’t be loaded/)
  phone.unreachable = undefined
  await press('Try again')
  await isGone(/^This couldn’t be loaded/)
  site.close()
})
