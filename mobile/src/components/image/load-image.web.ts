import type { PictureSize } from './types'

/** Has a picture at hand before it is shown, and tells its size. */
export const loadImage = async (address: string): Promise<PictureSize> => {
  const picture = new window.Image()
  picture.src = address
  await picture.decode()
  return { width: picture.naturalWidth, height: picture.naturalHeight }
}
