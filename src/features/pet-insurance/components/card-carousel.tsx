import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'

import { colours, ProgressCarousel, RemoteSvg, View } from '@/components/design-system'

import { insurancePicture } from '../insurance-picture'

type PictureCard = { picture: string; alt: string; text: ReactNode }

const widestCard = 280

/** Framed cards of a picture and a few words, to swipe through. */
export function CardCarousel({ cards }: { cards: PictureCard[] }) {
  const { width } = useWindowDimensions()
  return (
    <ProgressCarousel
      items={cards}
      hideProgressBar
      fixedWidth={Math.min(width - 124, widestCard)}
      renderItem={({ item: { picture, alt, text } }) => (
        <View
          flexG
          centerH
          padding="mega"
          borderRadius={8}
          borderWidth={1}
          borderColor={colours.brand.dark.value}
          gap="xl"
        >
          <View role="img" accessibilityLabel={alt}>
            <RemoteSvg uri={insurancePicture(picture)} size={140} />
          </View>
          {text}
        </View>
      )}
    />
  )
}
