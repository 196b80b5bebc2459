import { Image } from 'react-native'
import type { RemoteSvgProps } from './types'

/** A vector image from an address, in a square; a browser shows it as any picture. */
export const RemoteSvg = ({ uri, size }: RemoteSvgProps) => (
  <Image source={{ uri }} resizeMode="contain" style={{ width: size, height: size }} />
)
