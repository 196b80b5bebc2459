import { act, fireEvent, render, screen } from '@testing-library/react'

import { ScrollableAvatarMenu } from './scrollable-avatar-menu'

test('a press counts once while the item is lit, and an item with its own handler keeps the press', () => {
  jest.useFakeTimers()
  const own = jest.fn()
  const itemOnPress = jest.fn()
  const dog = { label: 'Dog', imageUri: 'dog.png' }
  render(
    <ScrollableAvatarMenu
      items={[dog, { label: 'Sale', imageUri: 'sale.png', avatarItemOnPress: own }]}
      itemOnPress={itemOnPress}
    />,
  )
  const press = (name: string) => fireEvent.click(screen.getByLabelText(name))
  press('Dog')
  press('Dog')
  press('Sale')
  expect(itemOnPress.mock.calls).toEqual([[dog]])
  expect(own).toHaveBeenCalledTimes(1)
  act(() => jest.advanceTimersByTime(100))
  press('Dog')
  expect(itemOnPress).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
