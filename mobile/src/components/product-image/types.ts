import type { DimensionValue } from 'react-native'

export type ProductImageProps = {
  uri?: string | undefined
  width?: DimensionValue
  height: DimensionValue
}
