import { useState } from 'react'
import { Image, StyleSheet, type DimensionValue } from 'react-native'
import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { View } from '../view/view'

export type ProductImageProps = {
  uri?: string | undefined
  width?: DimensionValue
  height: DimensionValue
}

/**
 * A product's whole picture, or a drawn stand-in when it has none or it can't be loaded.
 * The product's name always stands beside it, so a screen reader passes it over.
 */
export function ProductImage({ uri, width = '100%', height }: ProductImageProps) {
  const [failed, setFailed] = useState<string>()
  const size = { width, height }
  if (!uri || uri === failed)
    return (
      <View center style={size} testID="product-image-missing">
        <View center width={48} height={48} borderRadius={24} bgColor={colours.flavours['off-white'].value}>
          <Icon name="MyPets" width={24} color={colours.neutral.ash.value} />
        </View>
      </View>
    )
  return (
    <View style={size} accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
      <Image
        source={{ uri }}
        resizeMode="contain"
        accessibilityRole="image"
        onError={() => setFailed(uri)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
}
