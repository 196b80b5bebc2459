/** @jest-environment node */
import { quietTime } from './quiet-time'

test('an answer that comes while the page is busy is still in time', async () => {
  const wait = quietTime(300)
  const busyUntil = performance.now() + 500
  while (performance.now() < busyUntil);
  const answer = new Promise((resolve) => {
    setTimeout(() => resolve('answer'), 50)
  })
  expect(await Promise.race([answer, wait])).toBe('answer')
})
