/*
 * Checks the words and presses of three wrapped components, imported through the design system as
 * screens would do. Navigation is mocked, so opening a page shows up as a call to `mockOpen`.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { CreditCardTextInput, Offer, SavedPaymentCard } from '@/components/design-system'

/**
 * Jest lifts `jest.mock` above this line and allows its factory to name outside variables that
 * begin with `mock`. The value is read only when `useOpen` runs.
 */
const mockOpen = jest.fn()
jest.mock('@/navigation/open', () => ({ useOpen: () => mockOpen }))

// The flag must change both the label that is seen and the one that is spoken, which also holds
// the last digits of the card.
test.each([
  [false, 'Edit', 'Edit details of card ending in 4242'],
  [true, 'Remove', 'Delete card ending in 4242'],
])('the action of a saved card with showRemove %s', (showRemove, label, spoken) => {
  const card = {
    cardType: 'Visa',
    cardDisplayName: 'Visa Debit',
    endOfCardNumber: '4242',
    expiryDate: '01/30',
    nameOnCard: 'J Hart',
  }
  render(
    <SavedPaymentCard
      cardDetails={card}
      onSelect={jest.fn()}
      onRightIconPress={jest.fn()}
      showRemove={showRemove}
    />,
  )
  expect(screen.getByLabelText(spoken)).toBeTruthy()
  expect(screen.getByText(label)).toBeTruthy()
})

test('words of the caller win where they may', () => {
  const { rerender } = render(<CreditCardTextInput value="" onChangeText={jest.fn()} />)
  expect(screen.getByLabelText(/Card number/)).toBeTruthy()
  // The same field is drawn again, now with a label from the caller.
  rerender(
    <CreditCardTextInput value="" onChangeText={jest.fn()} translationStrings={{ label: 'Gift card' }} />,
  )
  expect(screen.getByLabelText(/Gift card/)).toBeTruthy()
})

test('an offer opens its products unless the caller has another use for the press', async () => {
  const { rerender } = render(<Offer searchTerm="search?filters=brand-A" buttonText="Shop now" />)
  await userEvent.click(screen.getByText('Shop now'))
  // The search term must arrive whole, as the initial facets of the results.
  expect(mockOpen).toHaveBeenCalledWith('SearchResults', { initialFacets: 'search?filters=brand-A' })
  const onCTAPress = jest.fn()
  rerender(<Offer searchTerm="x" buttonText="Shop now" onCTAPress={onCTAPress} />)
  await userEvent.click(screen.getByText('Shop now'))
  expect(onCTAPress).toHaveBeenCalledTimes(1)
  // Still the one call from the first press: the second went to `onCTAPress` instead of opening
  // the results.
  expect(mockOpen).toHaveBeenCalledTimes(1)
})
