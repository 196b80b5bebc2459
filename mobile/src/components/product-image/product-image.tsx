import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'

import { View } from '../view/view'
import { MissingPicture } from './missing-picture'
import type { ProductImageProps } from './types'

export type { ProductImageProps } from './types'

/**
 * A product's whole picture, or a drawn stand-in when it has none or it can't be loaded.
 * The product's name always stands beside it, so a screen reader passes it over.
 */
export function ProductImage({ uri, width = '100%', height }: ProductImageProps) {
  const [failed, setFailed] = useState<string>()
  if (!uri || uri === failed) return <MissingPicture width={width} height={height} />
  return (
    <View
      style={{ width, height }}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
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
