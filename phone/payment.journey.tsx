import { close, start } from './support/app'
import { press, see, type } from './support/hands'
import { phone } from './support/phone'
import { retailer } from './support/retailer'
import { addBowlToBasket, startAsHannah } from './support/steps'

test('what was paid is ordered and not paid again, though the app was closed in between', async () => {
  await startAsHannah()
  await addBowlToBasket()
  await press('Continue to checkout')
  await press('Free standard delivery available')
  await see(/^Select Standard/)
  await press('Continue to payment')
  await type('Security code', '123')
  // The hidden page that gets to know the device is tried twice, and not waited for.
  phone.unreachable = /cardinal/
  await press('Pay now')
  await see('Api error, please try again')
  expect(phone.lost).toHaveLength(2)
  phone.unreachable = undefined

  await retailer.answer({ path: '/api/v1/orders', method: 'POST', status: 500, times: 0 })
  await press('Pay now')
  await see('We’re confirming your order')

  await close()
  await retailer.answerAsUsual()
  await start()
  await see('Your order has been placed')
  expect(await retailer.requests('/payment/submit')).toHaveLength(1)
})
