import { goBack } from './support/app'
import { chooseFromMenu, isGone, press, see, type, until } from './support/hands'
import { phone } from './support/phone'
import { retailer } from './support/retailer'
import { startAsHannah } from './support/steps'

type Accounts = Record<string, { petImages: Record<string, { content: string; name: string }> }>

const addCat = async (name: string) => {
  await press('Add a pet profile')
  await type('Pet’s name', name)
  await press('Cat')
  await type('Search for pet breed', 'beng')
  await press('Bengal')
  await press('Age in years')
  await type('Years', '3')
  await type('Months', '0')
  await type('Weight in Kg*', '4.5')
  await press('Upload image')
  await see('Remove')
  await press('Complete profile')
  await see('Your pet profile has been added')
}

test('a new pet is stored with its photo, and a photo that isn’t stored is told of', async () => {
  await startAsHannah()
  await chooseFromMenu('My account')
  await press('My account')
  await press('My pets')
  await addCat('Pip')
  const photos = Object.values(await retailer.state<Accounts>('accounts')).flatMap(({ petImages }) =>
    Object.values(petImages),
  )
  expect(photos).toContainEqual({ name: 'file.jpg', content: btoa('A photo') })

  await retailer.answer({ path: '/api/v1/customers/pets/*/image', method: 'POST', status: 500 })
  await addCat('Pop')
  await see(/^The photo could not be saved/)
})

test('Android’s own button closes a question, and leaves the screen after that', async () => {
  if (process.env.EXPO_OS !== 'android') return
  await press(/Edit.*Pip/)
  await press('Remove pet profile')
  await see('Remove pet profile?')
  await goBack()
  await isGone('Remove pet profile?')
  await see('Edit pet profile')
  await goBack()
  await isGone('Edit pet profile')
})

test('a form leads to the picture and the date that weren’t pressed', async () => {
  const isLed = async () => {
    phone.asked.length = 0
    await press('Complete profile')
    await until(() => phone.asked.includes('scroll'))
  }
  await press('Add a pet profile')
  await type('Pet’s name', 'Pep')
  await isLed()
  await see('Please select your pet’s type')
  await press('Cat')
  await type('Search for pet breed', 'beng')
  await press('Bengal')
  await isLed()
  await see('Date of birth required')
})
