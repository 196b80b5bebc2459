import { useState, type CSSProperties } from 'react'

import { View } from '../view/view'
import { MissingPicture } from './missing-picture'
import type { ProductImageProps } from './types'

export type { ProductImageProps } from './types'

const fitted: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'contain',
}

/**
 * The browser's own picture element: it needs no drawing anew when the picture arrives, which long lists feel.
 * The product's name always stands beside it, so a screen reader passes it over.
 */
export function ProductImage({ uri, width = '100%', height }: ProductImageProps) {
  const [failed, setFailed] = useState<string>()
  if (!uri || uri === failed) return <MissingPicture width={width} height={height} />
  return (
    <View style={{ width, height }}>
      <img
        src={uri}
        alt=""
        aria-hidden
        decoding="async"
        draggable={false}
        onError={() => setFailed(uri)}
        style={fitted}
      />
    </View>
  )
}
