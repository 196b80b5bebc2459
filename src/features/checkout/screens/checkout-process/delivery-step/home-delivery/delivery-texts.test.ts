import {
  getDeliveryOptionDescription,
  getDeliveryOptionPrice,
  getDeliveryOptionPromise,
} from './delivery-texts'

const option = (deliveryType: string, start: string, end = start, deliveryPrice = 0) => ({
  deliveryType,
  status: 'Valid',
  etaStartTime: `${start}T12:00:00`,
  etaEndTime: `${end}T12:00:00`,
  cutoff: '2026-04-01T20:00:00',
  deliveryPrice,
})

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-04-30T10:00:00') }))
afterEach(() => jest.useRealTimers())

it.each([
  [
    'Standard',
    '2026-04-03',
    '2026-04-05',
    'Standard (3rd - 5th April)',
    'Arrives on or before Sunday 5th April',
  ],
  [
    'Standard',
    '2026-04-30',
    '2026-05-02',
    'Standard (30th April - 2nd May)',
    'Arrives on or before Saturday 2nd May',
  ],
  ['Standard', '2026-04-03', '2026-04-03', 'Standard (3rd April)', 'Arrives on or before Friday 3rd April'],
  ['NextDay', '2026-05-01', '2026-05-01', 'Next day (Tomorrow)', 'Order before 8pm'],
  ['NextDay', '2026-05-02', '2026-05-02', 'Next day (2nd May)', 'Order before 8pm'],
  [
    'SameDay',
    '2026-04-30',
    '2026-04-30',
    'Same day (Within 2 Hours)',
    'You will need to be at home to accept this delivery',
  ],
  ['Pigeon', '2026-04-30', '2026-04-30', '', ''],
])('%s from %s to %s', (type, start, end, description, promise) => {
  expect(getDeliveryOptionDescription(option(type, start, end))).toBe(description)
  expect(getDeliveryOptionPromise(option(type, start, end))).toBe(promise)
})

it('says what is free', () => {
  expect(getDeliveryOptionPrice(option('Standard', '2026-04-03'))).toBe('FREE')
  expect(getDeliveryOptionPrice(option('NextDay', '2026-04-03', '2026-04-03', 4.45))).toBe('£4.45')
})
