import { close, start } from './support/app'
import { press, see, type } from './support/hands'
import { retailer } from './support/retailer'
import { addBowlToBasket, startAsHannah } from './support/steps'

test('what was paid is ordered and not paid again, though the app was closed in between', async () => {
  await startAsHannah()
  await addBowlToBasket()
  await press('Continue to checkout')
  await press('Free standard delivery available')
  await see(/^Select Standard/)
  await press('Continue to payment')
  await retailer.answer({ path: '/api/v1/orders', method: 'POST', status: 500, times: 0 })
  await type('Security code', '123')
  await press('Pay now')
  await see('We’re confirming your order')

  await close()
  await retailer.answerAsUsual()
  await start()
  await see('Your order has been placed')
  expect(await retailer.requests('/payment/submit')).toHaveLength(1)
})
