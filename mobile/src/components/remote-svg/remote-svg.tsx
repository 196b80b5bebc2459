import { Image } from '../image/image'
import type { RemoteSvgProps } from './types'

/** A picture from an address, drawn or photographed, in a square. One that can't be loaded shows nothing. */
export const RemoteSvg = ({ uri, size }: RemoteSvgProps) => (
  <Image source={{ uri }} contentFit="contain" style={{ width: size, height: size }} />
)
