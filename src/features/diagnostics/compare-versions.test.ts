import { compareVersions } from './compare-versions'

test.each([
  ['5.10.0', '5.9.1', 1],
  ['5.9.1', '5.10.0', -1],
  ['5.4.0', '5.4.0', 0],
  ['5.3.0', '5.3', 1],
  ['5.3', '5.3.0', -1],
  ['5.4.0-B', '5.4.0-a', 1],
  ['5.04', '5.4', 0],
])('%s against %s', (a, b, sign) => {
  expect(Math.sign(compareVersions(a, b))).toBe(sign)
})
