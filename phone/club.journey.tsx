import { goBack, start } from './support/app'
import { press, see, type } from './support/hands'
import { signInAs } from './support/steps'

test('a newcomer joins the club with a pet', async () => {
  signInAs({ email: 'asha@example.com', password: 'Barking4Joy' })
  await start()
  await press('Join today')
  await type('First name', 'Asha')
  if (process.env.EXPO_OS === 'android') {
    // Nothing that was typed is lost by Android's own button.
    await goBack()
    await see('Discard details?')
    await press('Cancel')
  }
  await type('Last name', 'Verity')
  await type('Mobile number', '07700900321')
  await type('Your email', 'asha@example.com')
  await type('Search addresses', 'sk9 3rn')
  await press(/^6 Foxglove Close/)
  await type('Create password', 'Barking4Joy')
  await type('Confirm password', 'Barking4Joy')
  await press(/^I agree to/)
  await press('Create account')

  await type('Pet’s name', 'Biscuit')
  await press('Dog')
  await type('Search for pet breed', 'whip')
  await press('Whippet')
  await press('Age in years')
  await type('Years', '3')
  await type('Months', '2')
  await press('Continue')
  await see('3 years old')
  await press('Continue')
  await press(/via text/)
  await press('Continue')

  await type('Search local Zavizar Udivurs', '')
  await press(/Stockport/)
  await press('Continue')
  await see('Exit account and return to home screen')
})
