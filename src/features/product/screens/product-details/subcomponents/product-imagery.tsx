import { useWindowDimensions } from 'react-native'

import noImages from '@/assets/images/no-images.png'
import { columnWidths, Image, ImageCarousel, View } from '@/components/design-system'

import { useIsSideBySide } from '../hooks/use-is-side-by-side'

type ProductImageryProps = {
  images: string[]
  defaultIndex: number
  onIndexChange: (index: number) => void
  onImagePress: () => void
}

export function ProductImagery({ images, defaultIndex, onIndexChange, onImagePress }: ProductImageryProps) {
  const { width } = useWindowDimensions()
  const room = useIsSideBySide() ? Math.min(width, columnWidths.shop) / 2 : Math.min(width, columnWidths.page)
  return images.length ? (
    <View flex fullWidth marginBottom="mega">
      <ImageCarousel
        images={images}
        width={room}
        defaultIndex={defaultIndex}
        showProgressBar
        onIndexChange={onIndexChange}
        onImagePress={onImagePress}
      />
    </View>
  ) : (
    <Image
      source={noImages}
      testID="product-details-no-images-image"
      contentFit="contain"
      style={{ width: 200, height: 200 }}
    />
  )
}
