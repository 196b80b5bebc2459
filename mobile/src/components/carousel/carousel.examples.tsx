import { useRef } from 'react'

import { CarouselProgressDots } from '../carousel-progress-dots/carousel-progress-dots'
import { Text } from '../text/text'
import { View } from '../view/view'
import { Carousel } from './carousel'
import { useCarouselIndex } from './hooks/use-carousel-index'
import type { CarouselHandle, CarouselProps } from './types'

const pages = ['Puppy', 'Adult', 'Senior', 'Raw', 'Grain free']
const colours = ['#E3F5E1', '#FFE3EC', '#DDF1FB', '#FFF6C9', '#E9EAF8']

function Pages({ count = 3, ...props }: Partial<CarouselProps<string>> & { count?: number }) {
  const carousel = useRef<CarouselHandle>(null)
  const { currentIndex, updateCurrentIndex } = useCarouselIndex()
  return (
    <View overflow="hidden">
      <Carousel
        ref={carousel}
        data={pages.slice(0, count)}
        width={300}
        height={140}
        onProgressChange={(_, progress) => updateCurrentIndex(progress)}
        renderItem={({ item, index }) => (
          <View flex center margin="xxs" borderRadius={16} bgColor={colours[index] ?? '#fff'}>
            <Text variant="heading_3">{item}</Text>
          </View>
        )}
        {...props}
      />
      <View paddingTop="md">
        <CarouselProgressDots
          itemsLength={count}
          selectedItem={currentIndex % count}
          onDotPress={(index) => carousel.current?.scrollTo({ index })}
        />
      </View>
    </View>
  )
}

export default [
  { name: 'pages and dots', element: <Pages /> },
  { name: 'plays and loops', element: <Pages count={5} loop autoPlay autoPlayInterval={3000} /> },
  { name: 'two pages that loop', element: <Pages count={2} loop /> },
  { name: 'neighbours close', element: <Pages layout={{ type: 'parallax', offset: 60, scale: 0.9 }} /> },
  { name: 'a stack', element: <Pages layout={{ type: 'stack', interval: 8 }} /> },
  { name: 'moved by its dots only', element: <Pages enabled={false} /> },
]
