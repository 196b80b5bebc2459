import { Image } from '../image/image'
import type { RemoteSvgProps } from './types'

/** Browsers draw any kind of picture themselves. */
export const RemoteSvg = ({ uri, size }: RemoteSvgProps) => (
  <Image source={{ uri }} resizeMode="contain" style={{ width: size, height: size }} />
)
