import type { ImageProps as PlatformImageProps } from 'react-native'

export type ImageProps = Pick<
  PlatformImageProps,
  | 'accessibilityIgnoresInvertColors'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessible'
  | 'alt'
  | 'onError'
  | 'onLoad'
  | 'resizeMode'
  | 'style'
  | 'testID'
> & {
  /** A picture of the app itself, or where one lies. */
  source: number | { uri?: string | undefined; width?: number; height?: number; scale?: number } | undefined
}
