import { press, see } from './support/hands'
import { startAs } from './support/steps'

test('a member applies a voucher, and shops on', async () => {
  await startAs('Priya', 'Nair')
  await press('View voucher')
  await press('Apply')
  await press('Shop now')
  await see('Priya')
})
