import { start } from './support/app'
import { enter, press, see, type } from './support/hands'

test('a guest sets up a health plan for a new pet', async () => {
  await start()
  await press('Search Tovenwick')
  await enter('Search Tovenwick', 'flea health plan')
  await press('Veltano Flea Health Plan')
  await press('Dog')
  await press('4kg to 10kg')
  await press('Set up now')

  await type('Pet’s name', 'Biscuit')
  await type('Search for pet breed', 'whip')
  await press('Whippet')
  await press('Age in years')
  await type('Years', '3')
  await type('Months', '2')
  await type('Weight in Kg*', '10')
  await press(/first treatment/)
  await press('Continue')

  await see('Biscuit’s Treatment')
  await press(/Agree/)
  await press('Add to basket')
  await press(/^View .*basket/)
  await see('Biscuit')
})
