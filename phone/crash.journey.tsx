import { expectErrors, start } from './support/app'
import { until } from './support/hands'
import { phone } from './support/phone'
import { retailer } from './support/retailer'

test('an app that can’t go on starts anew', async () => {
  expectErrors(/is not a function/)
  // What the navigators themselves can't digest.
  await retailer.answer({ path: '/api/v1/diagnostics/mobile-minimum-version', merge: { minimumVersion: 5 } })
  await start()
  await until(() => phone.alert?.title === 'An unexpected Error Occurred')
  expect(phone.isLaunching).toBe(false)
  phone.alert?.buttons[0]?.onPress()
  expect(phone.asked).toContain('restart')
})
