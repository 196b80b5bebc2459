import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import type { AccordionContent } from '@/features/content/types'

import { QuestionsAccordion } from './questions-accordion'

const mockPress = jest.fn()
jest.mock('@/features/content/use-cta-destination', () => ({
  useCtaDestination: () => ({ handleButtonPress: mockPress }),
}))

const questions = (...answers: AccordionContent[]) =>
  answers.map((content, index) => ({ title: `Question ${index + 1}?`, content }))
const open = (name: RegExp) => userEvent.click(screen.getByRole('button', { name }))

test('one answer at a time is open, and the owner hears of each opening', async () => {
  const onSectionToggle = jest.fn()
  const accordionData = questions({ bodyText: 'First answer' }, { bodyText: 'Second answer' })
  render(<QuestionsAccordion accordionData={accordionData} onSectionToggle={onSectionToggle} />)
  await open(/Question 1/)
  await open(/Question 2/)
  await open(/Question 2/)
  expect(onSectionToggle.mock.calls).toEqual([[0], [1]])
  for (const button of screen.getAllByRole('button', { name: /Question/ }))
    expect(button.getAttribute('aria-expanded')).toBe('false')
})

test('“{name}” becomes its link, or goes', async () => {
  const hyperlinks = [{ name: 'stores', title: 'our stores' }]
  render(
    <QuestionsAccordion
      accordionData={questions({ bodyText: 'Ask in {stores} or {nowhere}today.', hyperlinks })}
    />,
  )
  await open(/Question 1/)
  expect(screen.getByTestId('questions-accordion-text').textContent).toBe('Ask in our stores or today.')
  expect(screen.getByTestId('questions-accordion-text-link').textContent).toBe('our stores')
})

test('a press anywhere on an answer follows its destination', async () => {
  render(
    <QuestionsAccordion
      accordionData={questions({ htmlText: 'Look in <u>My account</u>', ctaDestination: 'account' })}
    />,
  )
  await open(/Question 1/)
  await userEvent.click(screen.getByText('My account'))
  expect(mockPress).toHaveBeenCalledWith('account')
})
