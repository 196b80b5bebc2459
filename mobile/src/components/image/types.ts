import type { ImageStyle, StyleProp } from 'react-native'

export type PictureSize = { width: number; height: number }

export type ImageProps = {
  /** A picture of the app itself, or where one lies; of several sizes, the one that fits its place is loaded. */
  source: number | { uri?: string | undefined } | ({ uri: string } & PictureSize)[] | undefined
  /** What a screen reader says. Without it, the picture is silent. */
  alt?: string | undefined
  /** How it fills its box: `cover` unless told. */
  contentFit?: 'cover' | 'contain' | 'fill'
  /** What stays in sight, or where it stands, when its shape is not the box's: the middle unless told. */
  contentPosition?: 'center' | 'top'
  style?: StyleProp<ImageStyle>
  /** Is told the picture's own size. */
  onLoad?: (size: PictureSize) => void
  onError?: () => void
  testID?: string | undefined
}
