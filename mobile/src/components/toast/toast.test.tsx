import { act, fireEvent, renderHook, screen } from '@testing-library/react'

import { ToastProvider, useToast } from './toast-provider'
import type { ToastHandle } from './types'

let toast: ToastHandle
let audience = 0

beforeEach(() => {
  jest.useFakeTimers()
  toast = renderHook(() => useToast(), { wrapper: ToastProvider }).result.current
})
afterEach(() => jest.useRealTimers())

const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
const failed = { message: 'Something went wrong', variant: 'error' } as const

test('a toast closes itself after five seconds, each by its own time', () => {
  act(() => toast.show({ ...failed, dismissable: false }))
  expect(screen.queryByLabelText('Something went wrong, error')).not.toBeNull()
  expect(screen.queryByLabelText('Close')).toBeNull()
  wait(3000)
  act(() => toast.show({ message: 'Saved', variant: 'success' }))
  wait(2000)
  expect(screen.queryByText('Something went wrong')).toBeNull()
  expect(screen.queryByText('Saved')).not.toBeNull()
  wait(3000)
  expect(screen.queryByText('Saved')).toBeNull()
})

test('the cross closes it at once', () => {
  act(() => toast.show({ ...failed, dismissable: true }))
  fireEvent.click(screen.getByLabelText('Close'))
  expect(screen.queryByText('Something went wrong')).toBeNull()
})

test('what the former audience asked for isn’t told to the next one', () => {
  const { result, rerender } = renderHook(() => useToast(), {
    wrapper: ({ children }) => <ToastProvider audience={audience}>{children}</ToastProvider>,
  })
  const former = result.current
  act(() => former.show(failed))
  audience += 1
  rerender()
  expect(screen.queryByText('Something went wrong')).toBeNull()
  act(() => former.show(failed))
  expect(screen.queryByText('Something went wrong')).toBeNull()
  act(() => result.current.show(failed))
  expect(screen.queryByText('Something went wrong')).not.toBeNull()
})

test('the same words show once, and their time starts again', () => {
  act(() => toast.show(failed))
  wait(4000)
  act(() => toast.show(failed))
  expect(screen.getAllByText('Something went wrong')).toHaveLength(1)
  wait(4000)
  expect(screen.queryByText('Something went wrong')).not.toBeNull()
})
