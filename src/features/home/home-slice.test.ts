import {
  hideNotifications,
  homeReducer,
  selectIsNotificationsCollapsed,
  showNotifications,
} from './home-slice'

const day = 86_400_000

test('hidden notifications come back after a day', () => {
  jest.useFakeTimers({ now: 1_800_000_000_000 })
  const hidden = { home: homeReducer(undefined, hideNotifications()) }
  jest.advanceTimersByTime(day - 1)
  expect(selectIsNotificationsCollapsed(hidden)).toBe(true)
  expect(selectIsNotificationsCollapsed({ home: homeReducer(hidden.home, showNotifications()) })).toBe(false)
  jest.advanceTimersByTime(1)
  expect(selectIsNotificationsCollapsed(hidden)).toBe(false)
  jest.useRealTimers()
})
