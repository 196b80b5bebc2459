import { createOnMessage } from './create-on-message'

test('only the first answer with a session is handed on, and whole', () => {
  const onReady = jest.fn()
  const onMessage = createOnMessage(onReady)
  const answer = { ddcSessionId: 'a', deviceData: { colourDepth: 24 } }
  const posted = [
    { type: 'Console', data: 'hello' },
    { ddcSessionId: 7 },
    null,
    answer,
    { ddcSessionId: 'b' },
  ]
  for (const message of ['no JSON', ...posted.map((record) => JSON.stringify(record))]) onMessage(message)
  expect(onReady.mock.calls).toEqual([[answer]])
})
