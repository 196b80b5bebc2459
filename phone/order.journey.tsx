import { follow, start } from './support/app'
import { isGone, press, see, type } from './support/hands'
import { phone } from './support/phone'
import { retailer } from './support/retailer'
import { addBowlToBasket } from './support/steps'

test('a guest finds a product, has it delivered and pays by card', async () => {
  await start()
  await addBowlToBasket()
  // A link into the checkout leads a guest, who hasn't given an address yet, to the basket.
  await press('Navigate back to the previous screen')
  await isGone('Your basket')
  await follow('vorne://open/checkout')
  await press('Continue to checkout')

  await type('Your email', 'asha@example.com')
  await press('Continue as guest')
  await press('Free standard delivery available')
  await type('First name', 'Asha')
  await type('Last name', 'Verity')
  await type('Search addresses', 'sk9 3rn')
  await retailer.answer({ path: '/api/v1/addresses/*', delay: 1000 })
  await press(/^6 Foxglove Close/)
  expect(phone.typingIn).toBeUndefined()
  await type('Mobile number', '07700900321')
  await see('Address line 1')
  expect(phone.typingIn).toBe('Mobile number')
  await press('Continue to payment')

  await press('Credit or debit card')
  await type('Name on card', 'Asha Verity')
  await type('Card number', '4111111111111111')
  await type('Expiry (MM/YY)', '1234')
  await type('Security code', '123')
  await press('Pay now')
  await see(/Thank you for/)
  const requests = await retailer.requests()
  expect(requests.filter((request) => request === 'POST /api/v1/checkout')).toHaveLength(1)
})
