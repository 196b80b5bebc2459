import { act, render, renderHook, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { BasketItem } from './basket-item'
import { useBasketItem } from './hooks/use-basket-item'
import type { BasketItemWords } from './types'

const words: BasketItemWords = {
  removeButton: 'Remove',
  clickAndCollect: 'Click and Collect',
  delivery: 'Delivery',
  frequencyTitle: 'How often',
  tidewellRadio: 'tidewell',
  oneTimeRadio: 'one-time',
  frequencyPickerHint: '',
  frequencyPickerLabel: 'Frequency',
  quantityPickerLabel: 'Quantity',
}

test('each press is reported once, by its own control', async () => {
  const user = userEvent.setup()
  const presses: string[] = []
  render(
    <BasketItem
      title="Kibble"
      onPress={() => presses.push('line')}
      onRemovePress={() => presses.push('remove')}
      translationStrings={words}
    />,
  )
  await user.click(screen.getByText('Remove'))
  await user.click(screen.getByText('Kibble'))
  await user.click(screen.getByTestId('basket-item-description'))
  expect(presses).toEqual(['remove', 'line', 'line'])
})

test('a new quantity shows at once and gives way to what the basket holds', async () => {
  let refuse = () => {}
  const onQuantityChange = jest.fn(() => new Promise((_, reject) => (refuse = () => reject(new Error()))))
  const { result, rerender } = renderHook(({ quantity }) => useBasketItem({ quantity, onQuantityChange }), {
    initialProps: { quantity: 1 },
  })
  const choose = (value: number | null) =>
    act(() => {
      result.current.handleQuantityChange(value)
    })

  choose(1)
  choose(null)
  expect(onQuantityChange).not.toHaveBeenCalled()

  choose(3)
  expect(result.current.quantityToDisplay).toBe(3)
  rerender({ quantity: 2 })
  expect(result.current.quantityToDisplay).toBe(2)

  choose(5)
  await act(async () => refuse())
  expect(result.current.quantityToDisplay).toBe(2)
})
