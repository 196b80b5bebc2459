import { type ViewStyle } from 'react-native'

import { Icon, type IconName } from '../../icon/icon'
import { Image } from '../../image/image'
import { View } from '../../view/view'

type TilePictureProps = {
  uri: string
  /** The side of the picture; without it the picture is as wide as its column. */
  size: number | undefined
  label: string | undefined
  hasGuitarPick: boolean
  bottomIcon: IconName | undefined
  style: ViewStyle
}

export const TilePicture = ({ uri, size, label, hasGuitarPick, bottomIcon, style }: TilePictureProps) => (
  <View
    absolute
    top={0}
    paddingLeft="xxs"
    pointerEvents="none"
    style={[{ alignItems: 'center' }, style]}
    testID="message-tile-split"
  >
    {hasGuitarPick ? (
      <View absolute top="40%" left="40%" testID="message-tile-guitar-pick">
        <Icon name="GuitarPick" />
      </View>
    ) : null}
    <Image
      source={{ uri }}
      contentFit="contain"
      alt={label}
      testID="message-tile-image"
      style={size === undefined ? { width: '100%', aspectRatio: 1 } : { width: size, height: size }}
    />
    {bottomIcon ? (
      <View testID="message-tile-bottom-icon">
        <Icon name={bottomIcon} width={32} height={32} />
      </View>
    ) : null}
  </View>
)
