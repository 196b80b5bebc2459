import { close, follow, goBack, start } from './support/app'
import { choose, chooseFromMenu, isGone, press, see, type } from './support/hands'
import { phone } from './support/phone'
import { addBowlToBasket, startAsHannah } from './support/steps'

beforeAll(startAsHannah)

test('a customer changes their number, and sees their orders', async () => {
  await chooseFromMenu('My account')
  await press('My account')
  await press('Personal details')
  await press(/edit personal details$/)
  await type('Mobile number', '07700900999')
  await press(/^Save contact details/)
  await see('Your contact details have been updated')
  await see('07700900999')

  await press('Personal details')
  await press('Orders')
  await see('3 results')
})

test('a customer has more of a product in each delivery', async () => {
  await press('Orders')
  await press('My petcare plans')
  await press('Manage plan TW-118204')
  await choose('Item Quantity 1', '5')
  await press('Save changes')
  await see('Plan updated successfully')
  await press('Manage plan TW-118204')
  await see('Item Quantity 5')
})

test('Android’s way back leaves what a link opened, and not the menu that it hides', async () => {
  if (process.env.EXPO_OS !== 'android') return
  await start()
  await addBowlToBasket()
  await start()
  await see('Hannah')
  await chooseFromMenu('My account')
  await press('My petcare plans')
  await see('Close menu from backdrop')
  await follow('vorne://open/checkout')
  await see('1. Delivery')
  await goBack()
  await see('Your basket')
})

test('Android’s way back from a checkout that a link opened ends at home', async () => {
  if (process.env.EXPO_OS !== 'android') return
  await start({ link: 'vorne://open/checkout' })
  await see('1. Delivery')
  await goBack()
  await see('Your basket')
  await goBack()
  await isGone('Your basket')
  await see('Search Tovenwick')
})

test('an account that was left in a section unknown to this version opens its first one', async () => {
  await close()
  const disk = phone.disk.get('app')
  const record = JSON.parse(disk?.get('root') ?? '') as object
  disk?.set('root', JSON.stringify({ ...record, account: JSON.stringify({ selectedComponent: 'rewards' }) }))
  await start()
  await see('Hannah')
  await chooseFromMenu('My account')
  await see('My orders')
})
