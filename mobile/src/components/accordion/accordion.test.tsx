import { fireEvent, render, screen } from '@testing-library/react'

import { Text } from '../text/text'
import { Accordion, type AccordionProps } from './accordion'

// Built anew on each render, as callers do.
const items = (labels: string[]) =>
  labels.map((label) => ({ label, renderContent: () => <Text>{`inside ${label}`}</Text> }))
const open = () => screen.queryAllByText(/^inside/).map((element) => element.textContent)
const press = (label: string) => fireEvent.click(screen.getByText(label))

function show(labels: string[], props: Partial<AccordionProps> = {}) {
  const element = (names: string[]) => <Accordion data={items(names)} {...props} />
  const { rerender } = render(element(labels))
  return (names: string[]) => rerender(element(names))
}

test('one section is open at a time', () => {
  const onSectionToggle = jest.fn()
  // Names that are numbers come back in another order from a record.
  const redraw = show(['10', '2', 'b'], { openFirstItem: true, onSectionToggle })
  expect(open()).toEqual(['inside 10'])
  press('b')
  expect(open()).toEqual(['inside b'])
  redraw(['10', '2', 'b'])
  expect(open()).toEqual(['inside b'])
  press('b')
  expect(open()).toEqual([])
  expect(onSectionToggle.mock.calls).toEqual([[2]])
})

test('several may be open, until the sections change', () => {
  const redraw = show(['a', 'b'], { isExpandMultiple: true })
  press('a')
  press('b')
  expect(open()).toEqual(['inside a', 'inside b'])
  redraw(['a', 'c'])
  expect(open()).toEqual([])
})
