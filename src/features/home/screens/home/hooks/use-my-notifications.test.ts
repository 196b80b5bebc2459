import { inOrder } from './use-my-notifications'

const message = (customerMessageId: string, sortOrderIndex: number) => ({
  customerMessageId,
  sortOrderIndex,
  messageType: 'Orders',
  title: '',
  body: '',
  callToAction: '',
  callToActionDestination: '',
  theme: 'Primary',
})

test('the first ten messages by their order, equal ones as they came', () => {
  const sent = [12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2].map((index) => message(`${index}`, index))
  const shown = inOrder([...sent, message('also 2', 2)]).map(({ customerMessageId }) => customerMessageId)
  expect(shown).toEqual(['2', 'also 2', '3', '4', '5', '6', '7', '8', '9', '10'])
  expect(inOrder()).toEqual([])
})
