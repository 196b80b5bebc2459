import { getStoreOpeningDetails } from './get-store-opening-details'

const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']
const times = [
  ...weekdays.map((day) => ({ day, opensAt: '09:00', closesAt: '20:00' })),
  { day: 'Saturday', opensAt: '10:00', closesAt: '01:00' },
  { day: 'Sunday', opensAt: '00:00', closesAt: '00:00', isClosed: true },
]

afterEach(() => jest.useRealTimers())

// 13 July 2026 is a Monday, one hour ahead of universal time.
test.each([
  ['2026-07-13T07:59:00Z', 'openingLater', '09:00'],
  ['2026-07-13T08:00:00Z', 'open', '20:00'],
  ['2026-07-13T18:00:00Z', 'closingSoon', '20:00'],
  ['2026-07-13T19:00:00Z', 'closed', '09:00'],
  ['2026-07-18T22:30:00Z', 'open', '01:00'],
  ['2026-07-18T23:30:00Z', 'closingSoon', '01:00'],
  ['2026-07-19T11:00:00Z', 'closed', '09:00'],
  ['2026-12-14T08:59:00Z', 'openingLater', '09:00'],
])('at %s a centre is %s, %s', (now, status, time) => {
  jest.useFakeTimers({ now: new Date(now) })
  const details = getStoreOpeningDetails(times)
  const open = status === 'open' || status === 'closingSoon'
  expect([details.status, open ? details.closingTime : details.openingTime]).toEqual([status, time])
})

test('a centre that never closes, one that never opens, and one without times', () => {
  expect(getStoreOpeningDetails(times, true)).toEqual({ status: 'open24Hours' })
  const shut = times.map((row) => ({ ...row, isClosed: true }))
  expect(getStoreOpeningDetails(shut)).toEqual({ status: 'closed' })
  expect(getStoreOpeningDetails(undefined)).toEqual({ status: 'closed' })
})
