import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { TextWithTooltips } from './text-with-tooltips'

test('known placeholders become links, unknown ones stay and pictures go', async () => {
  const onTooltipPress = jest.fn()
  const terms = { name: 'terms', title: 'full terms', value: 7, onTooltipPress }
  const { container } = render(
    <TextWithTooltips text="Read the {terms} {other}{InlineImage} today" tooltips={[terms]} />,
  )
  expect(container.textContent).toBe('Read the full terms {other} today')
  await userEvent.click(screen.getByText('full terms'))
  expect(onTooltipPress).toHaveBeenCalledWith(7, 'full terms')
})
