import type { ContentImage } from '@/api/contract/content'
import { columnWidths } from '@/components/design-system'

export const MAIN_BANNER_HEIGHT = 500

const offsetOf = (word: string | undefined, image: number, container: number) => {
  if (word === 'center') return container / 2 - image / 2
  return word === 'bottom' || word === 'right' ? container - image : 0
}

/**
 * Size and place of a background as high as the banner, which in a large window covers it whole. The focal point says
 * which part of it stays in view: first the vertical word, then the horizontal one.
 */
export const placeBackground = (
  { width = 0, height = 0 }: Pick<ContentImage, 'width' | 'height'>,
  focalPoint = 'center center',
  containerWidth: number,
) => {
  const widthToFill = containerWidth > columnWidths.form ? containerWidth : 0
  const scale = Math.max(MAIN_BANNER_HEIGHT / (height || 1), width && widthToFill / width)
  const scaledDimensions = { width: width * scale, height: height ? height * scale : MAIN_BANNER_HEIGHT }
  const [vertical, horizontal] = focalPoint.split(' ')
  const isSized = width > 0 && height > 0
  return {
    scaledDimensions,
    backgroundXOffset: isSized ? offsetOf(horizontal, scaledDimensions.width, containerWidth) : 0,
    backgroundYOffset: isSized ? offsetOf(vertical, scaledDimensions.height, MAIN_BANNER_HEIGHT) : 0,
  }
}
