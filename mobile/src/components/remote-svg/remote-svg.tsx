import { SvgUri } from 'react-native-svg'
import type { RemoteSvgProps } from './types'

/** A vector image from an address, in a square. One that can't be loaded shows nothing. */
export const RemoteSvg = ({ uri, size }: RemoteSvgProps) => (
  <SvgUri uri={uri} width={size} height={size} onError={() => undefined} />
)
