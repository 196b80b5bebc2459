import { act, render, renderHook, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import type { ModalHandle } from './modal'
import { ModalProvider, useModal } from './modal-provider'

let modal: ModalHandle
const draw = jest.fn(useModal)

beforeEach(() => {
  modal = renderHook(() => draw(), { wrapper: ModalProvider }).result.current
})

const shown = () => screen.queryByRole('dialog') !== null

test.each([
  ['the backdrop', () => userEvent.click(screen.getByLabelText('Close Modal from backdrop'))],
  ['the close button', () => userEvent.click(screen.getByLabelText('Close Modal'))],
  ['Escape', () => userEvent.keyboard('{Escape}')],
])('%s dismisses the modal and tells its owner once', async (_, dismiss) => {
  const onModalDismiss = jest.fn(() => modal.close())
  act(() => modal.open({ children: <p>Hello</p>, onModalDismiss }))
  await dismiss()
  expect(shown()).toBe(false)
  expect(onModalDismiss).toHaveBeenCalledTimes(1)
})

test('closing it by its handle is no dismissal, and a later modal has no callback of the one before', async () => {
  const onModalDismiss = jest.fn()
  const closed = jest.fn()
  act(() => modal.open({ onModalDismiss }))
  act(() => modal.close(closed))
  expect(shown()).toBe(false)
  expect(closed).toHaveBeenCalledTimes(1)
  act(() => modal.open({}))
  await userEvent.keyboard('{Escape}')
  expect(onModalDismiss).not.toHaveBeenCalled()
})

test('the keyboard stays inside and returns to the opener', async () => {
  render(<button>Opener</button>)
  const opener = screen.getByText('Opener')
  opener.focus()
  act(() => modal.open({ children: <button>Yes</button> }))
  const order: unknown[] = []
  for (let press = 0; press < 3; press++) {
    await userEvent.tab()
    order.push(document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent)
  }
  expect(order).toEqual(['Close Modal', 'Yes', 'Close Modal'])
  act(() => modal.close())
  expect(document.activeElement).toBe(opener)
})

test('opening and closing does not draw the screens again', () => {
  draw.mockClear()
  act(() => modal.open({ children: <p>Hello</p> }))
  act(() => modal.close())
  expect(draw).not.toHaveBeenCalled()
})
