import { render, screen } from '@testing-library/react'

import { analytics } from '@/telemetry/analytics'

import { Dialog } from './dialog'

test('a dialog is recorded as a screen once, however often it is drawn', () => {
  const log = jest.spyOn(analytics, 'logScreenView').mockImplementation()
  const draw = (id: string, isLoading: boolean) => (
    <Dialog id={id} title="Sure?" body="" confirmLabel="Yes" onConfirm={jest.fn()} isLoading={isLoading} />
  )
  const { rerender } = render(draw('failed-payment', false))
  rerender(draw('failed-payment', true))
  expect(screen.getByText('Sure?')).toBeTruthy()
  expect(log.mock.calls).toEqual([[{ screenName: 'failed-payment' }]])
  rerender(draw('delete-pet', true))
  expect(log).toHaveBeenLastCalledWith({ screenName: 'delete-pet' })
})
