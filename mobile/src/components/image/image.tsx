import { Image as PlatformImage } from 'react-native'

import type { ImageProps } from './types'

export type { ImageProps } from './types'

/** A picture, which fills its box in the way that `resizeMode` says. */
export const Image = (props: ImageProps) => <PlatformImage {...props} />
