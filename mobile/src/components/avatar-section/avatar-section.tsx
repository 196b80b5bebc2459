import type { ReactNode } from 'react'

import { Image, type ImageProps } from '../image/image'
import { View } from '../view/view'

export type AvatarSectionProps = {
  image: ImageProps['source']
  /** Fills the block and the photo's ring. */
  bgColor?: string | undefined
  children?: ReactNode
}

/** A coloured block with a small round photo on its top edge. */
export const AvatarSection = ({ image, bgColor, children }: AvatarSectionProps) => (
  <View fullWidth bgColor={bgColor} testID="avatar-section-wrapper">
    <Image
      source={image}
      style={{
        position: 'absolute',
        top: -30,
        left: 20,
        width: 60,
        height: 60,
        borderRadius: 30,
        borderWidth: 4,
        borderColor: bgColor,
      }}
    />
    <View paddingHorizontal={20} paddingTop={40} testID="avatar-section-children-container">
      {children}
    </View>
  </View>
)
