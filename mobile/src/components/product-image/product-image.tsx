import { useState } from 'react'

import { Image } from '../image/image'
import { MissingPicture } from './missing-picture'
import type { ProductImageProps } from './types'

export type { ProductImageProps } from './types'

/**
 * A product's whole picture, or a drawn stand-in when it has none or it can't be loaded.
 * The product's name always stands beside it, so a screen reader passes it over.
 */
export function ProductImage({ uri, width = '100%', height }: ProductImageProps) {
  const [failed, setFailed] = useState<string>()
  if (!uri || uri === failed) return <MissingPicture width={width} height={height} />
  return (
    <Image source={{ uri }} contentFit="contain" onError={() => setFailed(uri)} style={{ width, height }} />
  )
}
