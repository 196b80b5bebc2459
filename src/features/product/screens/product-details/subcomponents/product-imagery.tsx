import { Image } from 'react-native'

import noImages from '@/assets/images/no-images.png'
import { ImageCarousel, View } from '@/components/design-system'

type ProductImageryProps = {
  images: string[]
  defaultIndex: number
  onIndexChange: (index: number) => void
  onImagePress: () => void
}

export const ProductImagery = ({ images, defaultIndex, onIndexChange, onImagePress }: ProductImageryProps) =>
  images.length ? (
    <View marginBottom="mega">
      <ImageCarousel
        images={images}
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
      resizeMode="contain"
      style={{ width: 200, height: 200 }}
    />
  )
