import { greetingOf } from './use-welcome-back'

test.each([
  [undefined, ' ', ''],
  ['Hannah', ' ', 'Hannah'],
  ['Maximilian', ' ', 'Maximilian'],
  ['Christopher', '.', ''],
])('the greeting of %s', (firstName, welcomeBackSuffix, nameToDisplay) => {
  expect(greetingOf(firstName)).toEqual({ welcomeBackSuffix, nameToDisplay })
})
