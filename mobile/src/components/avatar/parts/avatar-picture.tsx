import type { ReactNode } from 'react'

import { colours } from '../../../tokens/colours'
import { IconWithBackground } from '../../icon-with-background/icon-with-background'
import type { IconName } from '../../icon/icon'
import { Image } from '../../image/image'
import { RemoteSvg } from '../../remote-svg/remote-svg'
import { View } from '../../view/view'

export type AvatarPictureProps = {
  imageURI?: string | undefined
  size: number
  /** The side of a photo, as a share of the circle. */
  imageScale: number
  backgroundColor: string
  isSelected: boolean
  /** Stands in the circle when there is no picture. */
  children?: ReactNode
  iconProps: { icon: IconName; iconColor?: string | undefined; iconBgColor?: string | undefined }
}

/** What fills an avatar's circle: a picture, else a drawing, else an icon. */
export function AvatarPicture({
  imageURI,
  size,
  imageScale,
  backgroundColor,
  isSelected,
  children,
  iconProps,
}: AvatarPictureProps) {
  if (!imageURI) {
    return (
      <IconWithBackground
        size={size}
        bgColor={children ? backgroundColor : iconProps.iconBgColor}
        name={iconProps.icon}
        color={iconProps.iconColor}
      >
        {children}
      </IconWithBackground>
    )
  }
  const side = size * imageScale
  return (
    <View
      center
      overflow="hidden"
      width={size}
      height={size}
      borderRadius={size / 2}
      bgColor={backgroundColor}
      borderColor={colours.brand.base.value}
      borderWidth={isSelected ? 4 : 0}
      testID="avatar-image-container"
    >
      {imageURI.includes('.svg') ? (
        <View testID="avatar-image-svg">
          <RemoteSvg uri={imageURI} size={size} />
        </View>
      ) : (
        <Image source={{ uri: imageURI }} style={{ width: side, height: side }} testID="avatar-image" />
      )}
    </View>
  )
}
