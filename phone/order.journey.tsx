import { start } from './support/app'
import { press, see, type } from './support/hands'
import { addBowlToBasket } from './support/steps'

test('a guest finds a product, has it delivered and pays by card', async () => {
  await start()
  await addBowlToBasket()
  await press('Continue to checkout')

  await type('Your email', 'asha@example.com')
  await press('Continue as guest')
  await press('Free standard delivery available')
  await type('First name', 'Asha')
  await type('Last name', 'Verity')
  await type('Mobile number', '07700900321')
  await type('Search addresses', 'sk9 3rn')
  await press(/^6 Foxglove Close/)
  await press('Continue to payment')

  await press('Credit or debit card')
  await type('Name on card', 'Asha Verity')
  await type('Card number', '4111111111111111')
  await type('Expiry (MM/YY)', '1234')
  await type('Security code', '123')
  await press('Pay now')
  await see(/Thank you for/)
})
