// oxlint-disable-next-line no-restricted-imports -- what it loads is at hand for the component beside this file
import { Image } from 'expo-image'

import type { PictureSize } from './types'

/** Has a picture at hand before it is shown, and tells its size. */
export const loadImage = (address: string): Promise<PictureSize> => Image.loadAsync(address)
