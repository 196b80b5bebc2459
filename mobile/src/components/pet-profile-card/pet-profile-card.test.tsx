import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { PetProfileCard } from './pet-profile-card'

test('choosing a pet does not open its card, and a fixed card stays open', async () => {
  const onRadioPress = jest.fn()
  const { rerender } = render(
    <PetProfileCard
      name="Mabel"
      petType="Cat"
      radioButtonProps={{ petId: '7', selected: false, onRadioPress }}
    >
      <p>Details</p>
    </PetProfileCard>,
  )
  await userEvent.click(screen.getByRole('radio'))
  expect(onRadioPress.mock.calls).toEqual([['7']])
  expect(screen.queryByText('Details')).toBeNull()
  await userEvent.click(screen.getByText('Show'))
  expect(screen.queryByText('Details')).not.toBeNull()

  rerender(
    <PetProfileCard key="fixed" name="Mabel" petType="Cat" initialExpanded allowExpansion={false}>
      <p>Details</p>
    </PetProfileCard>,
  )
  await userEvent.click(screen.getByText('Mabel'))
  expect(screen.queryByText('Details')).not.toBeNull()
  expect(screen.queryByText('Hide')).toBeNull()
})
