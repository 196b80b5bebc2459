import { act, fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'

import { Text } from '../text/text'
import { Carousel } from './carousel'
import type { CarouselHandle, CarouselProps } from './types'

const width = 100
const row = () => screen.getByTestId('pages')

function show(props: Partial<CarouselProps<string>> = {}) {
  const ref = createRef<CarouselHandle>()
  const onSnapToItem = jest.fn()
  render(
    <Carousel
      ref={ref}
      testID="pages"
      data={['One', 'Two', 'Three']}
      width={width}
      renderItem={({ item }) => <Text>{item}</Text>}
      onSnapToItem={onSnapToItem}
      {...props}
    />,
  )
  Object.defineProperty(row(), 'scrollWidth', { value: 5 * width })
  Object.defineProperty(row(), 'clientWidth', { value: width })
  return { ref, onSnapToItem }
}

function scrollTo(left: number) {
  row().scrollLeft = left
  act(() => {
    fireEvent.scroll(row())
    jest.advanceTimersByTime(300)
  })
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('reports a page once it rests on it', () => {
  const { onSnapToItem } = show()
  scrollTo(60)
  expect(onSnapToItem).not.toHaveBeenCalled()
  scrollTo(100)
  scrollTo(100)
  expect(onSnapToItem.mock.calls).toEqual([[1]])
})

it('goes round: the room before the first page stands for the last', () => {
  const { onSnapToItem, ref } = show({ loop: true })
  scrollTo(0)
  expect(onSnapToItem).toHaveBeenLastCalledWith(2)
  expect(row().scrollLeft).toBe(3 * width)
  act(() => ref.current?.scrollTo({ index: 0, animated: false }))
  expect(row().scrollLeft).toBe(width)
})
