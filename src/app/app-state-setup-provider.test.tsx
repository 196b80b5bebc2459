import { act, render, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { AppStateSetupProvider } from './app-state-setup-provider'
import { store } from './store'

jest.mock('@/telemetry/telemetry', () => ({
  ...jest.requireActual<object>('@/telemetry/telemetry'),
  logErrorToAppInsights: jest.fn(),
}))

const ids = () => {
  const { principalCorrelationId, sessionCorrelationId } = store.getState().global
  return [principalCorrelationId, sessionCorrelationId]
}

const show = (visibilityState: 'visible' | 'hidden') =>
  act(() => {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  })

test('a run has one id, each stay in the foreground another, and the server is told of both', async () => {
  const registered: (string | null)[][] = []
  globalThis.fetch = jest.fn(async ({ headers }: Request) => {
    registered.push([
      headers.get('x-qdx-principal-correlation-id'),
      headers.get('x-qdx-correlation-session-id'),
    ])
    return new Response('')
  }) as unknown as typeof fetch

  render(
    <Provider store={store}>
      <AppStateSetupProvider>{null}</AppStateSetupProvider>
    </Provider>,
  )
  const first = ids()
  show('visible')
  expect(ids()).toEqual(first)

  show('hidden')
  expect(store.getState().global.appStatus).toBe('backgrounded')
  show('visible')
  const second = ids()
  expect(second[0]).toBe(first[0])
  expect(second[1]).not.toBe(first[1])
  await waitFor(() => expect(registered).toEqual([first, second]))

  window.dispatchEvent(new Event('offline'))
  expect(jest.mocked(logErrorToAppInsights).mock.calls).toEqual([
    [new Error('User has no internet connection')],
  ])
})
