/*
 * Renders small pieces of rich text with the app's own components and checks the text, the link
 * and the warnings that come out. `line` builds a plain block, and each test overrides just the
 * fields it is about.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Linking } from 'react-native'

import type { PortableTextBlock } from '@/api/contract/content'

import { PortableText } from './portable-text'

/**
 * The text doubles as the `_key`, so lines side by side need different texts.
 */
const line = (text: string, more: Partial<PortableTextBlock> = {}): PortableTextBlock => ({
  _type: 'block',
  _key: text,
  children: [{ _type: 'span', text, marks: [] }],
  markDefs: [],
  ...more,
})

test('lists have their markers, also one within another', () => {
  const item = (text: string, listItem: string, level = 1) => line(text, { listItem, level })
  render(
    <PortableText
      value={[
        item('one', 'number'),
        item('inner', 'bullet', 2),
        item('two', 'number'),
        item('point', 'bullet'),
      ]}
    />,
  )
  // The inner list is an entry of the outer one, yet "two" must get number 2 and not 3. The bullet
  // at the end starts a list of its own.
  expect(document.body.textContent).toBe('1. one·inner2. two·point')
})

test('a link opens its address', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  // The mark `a` is no style: it points to the entry of `markDefs` with that `_key`, which holds
  // the kind of mark and the address.
  const children = [{ _type: 'span', text: 'our stores', marks: ['a'] }]
  const markDefs = [{ _key: 'a', _type: 'link', href: 'https://shop.example/stores' }]
  render(<PortableText value={[line('', { children, markDefs })]} />)
  await userEvent.click(screen.getByRole('link', { name: 'our stores' }))
  expect(open).toHaveBeenCalledWith('https://shop.example/stores')
})

test('what the app can’t draw is told to the developer, and the rest stays', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  render(<PortableText value={[line('Seventh', { style: 'h7' }), { _type: 'chart' }, line('Last')]} />)
  expect(screen.getByText('Seventh')).toBeTruthy()
  expect(screen.getByText('Last')).toBeTruthy()
  // Two warnings and no more: the renderer must not add its own to those of the fallbacks.
  expect(warn.mock.calls.map(([text]) => text as string)).toEqual([
    'Unknown block style "h7", please specify a component for it in the `components.block` prop',
    'Unknown block type "chart", specify a component for it in the `components.types` prop',
  ])
})

test('a caller replaces single components', () => {
  const block = line('', {
    children: [
      { _type: 'span', text: 'loud', marks: ['strong'] },
      { _type: 'span', text: 'soft', marks: ['em'] },
    ],
  })
  render(<PortableText value={[block]} components={{ marks: { strong: () => <>LOUD</> } }} />)
  // The replaced `strong` ignores its children and draws its own word, while "soft" comes through
  // unchanged.
  expect(document.body.textContent).toBe('LOUDsoft')
})
