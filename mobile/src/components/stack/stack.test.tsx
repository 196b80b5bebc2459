/*
 * Checks which children the stack counts and which margins their wrappers get, read back as
 * computed styles.
 */
import { render, screen } from '@testing-library/react'

import { View } from '../view/view'
import { Stack } from './stack'

/**
 * Matches the wrappers that the stack adds, not the children's own ids such as 'a'.
 */
const boxes = () => screen.getAllByTestId(/^stack-child-/)
const marginTops = () => boxes().map((box) => getComputedStyle(box).marginTop || '0px')

test('only elements count, fragments are flattened and the first child has no gap', () => {
  render(
    <Stack spacing="md">
      <>
        <View testID="a" />
        <View testID="b" />
      </>
      {null}
      {false}
      a bare text
      <View testID="c" />
    </Stack>,
  )
  expect(boxes().map((box) => box.dataset.testid)).toEqual([
    'stack-child-1',
    'stack-child-2',
    'stack-child-3',
  ])
  expect(marginTops()).toEqual(['0px', '12px', '12px'])
  expect(screen.queryByText('a bare text')).toBeNull()
})

test('a row is split after a child', () => {
  render(
    <Stack horizontal spacing="md" splitAfter={2}>
      <View />
      <View />
      <View />
    </Stack>,
  )
  // The auto margin after the second child takes the free space and pushes the third to the far
  // end. That needs a row wider than its content, hence the full width checked next.
  expect(boxes().map((box) => getComputedStyle(box).marginRight || '0px')).toEqual(['0px', 'auto', '0px'])
  expect(getComputedStyle(screen.getByTestId('stack')).width).toBe('100%')
})
