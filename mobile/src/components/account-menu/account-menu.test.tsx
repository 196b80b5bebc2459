import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { AccountMenu } from './account-menu'

const orders = { id: 'orders', title: 'Orders' }
const details = { id: 'details', title: 'Details' }

test('the menu offers the other sections and closes on a choice, a press beside it and Escape', async () => {
  const onSelect = jest.fn()
  render(
    <AccountMenu header="Hello" menuList={[orders, details]} selectedItem={orders} onSelect={onSelect} />,
  )
  const open = () => userEvent.click(screen.getByText('Orders'))
  await open()
  await userEvent.click(screen.getByLabelText('Close menu from backdrop'))
  expect(screen.queryByText('Details')).toBeNull()
  await open()
  await userEvent.keyboard('{Escape}')
  expect(screen.queryByText('Details')).toBeNull()
  expect(onSelect).not.toHaveBeenCalled()
  await open()
  await userEvent.click(screen.getByText('Details'))
  expect(screen.queryByText('Details')).toBeNull()
  expect(onSelect.mock.calls).toEqual([[details]])
})
