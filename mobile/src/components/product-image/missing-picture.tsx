import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { View } from '../view/view'
import type { ProductImageProps } from './types'

/** Stands in for a product that has no picture. */
export const MissingPicture = ({ width, height }: Omit<ProductImageProps, 'uri'>) => (
  <View center style={{ width, height }} testID="product-image-missing">
    <View center width={48} height={48} borderRadius={24} bgColor={colours.flavours['off-white'].value}>
      <Icon name="MyPets" width={24} color={colours.neutral.ash.value} />
    </View>
  </View>
)
