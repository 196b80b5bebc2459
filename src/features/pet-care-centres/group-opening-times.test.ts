import { groupOpeningTimes } from './group-opening-times'

const day = (name: string, opensAt: string, closesAt: string) => ({
  day: name,
  opensAt,
  closesAt,
  isClosed: false,
})

test('only days that follow each other share a row', () => {
  const week = [
    day('Monday', '09:00', '20:00'),
    day('Tuesday', '09:00', '20:00'),
    day('Wednesday', '09:00', '17:00'),
    day('Thursday', '09:00', '20:00'),
  ]
  expect(groupOpeningTimes(week).map((row) => `${row.day} ${row.closesAt}`)).toEqual([
    'Monday - Tuesday 20:00',
    'Wednesday 17:00',
    'Thursday 20:00',
  ])
  expect(groupOpeningTimes(undefined)).toEqual([])
})

test('a closed day keeps a row of its own, whatever hours it names', () => {
  const sunday = { ...day('Sunday', '09:00', '20:00'), isClosed: true }
  expect(groupOpeningTimes([day('Saturday', '09:00', '20:00'), sunday]).map((row) => row.day)).toEqual([
    'Saturday',
    'Sunday',
  ])
})
