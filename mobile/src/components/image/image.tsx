// oxlint-disable-next-line no-restricted-imports -- everybody else draws pictures with the component below
import { Image as PlatformImage } from 'expo-image'

import type { ImageProps } from './types'

export type { ImageProps } from './types'

/** A picture, drawn or photographed. */
export const Image = ({ alt, onLoad, ...props }: ImageProps) => {
  const { source } = props
  return (
    <PlatformImage
      {...props}
      accessible={Boolean(alt)}
      accessibilityRole={alt ? 'image' : undefined}
      accessibilityLabel={alt}
      accessibilityIgnoresInvertColors
      // Another picture must not be preceded by the one before.
      recyclingKey={typeof source === 'object' && 'uri' in source ? source.uri : undefined}
      onLoad={(event) => onLoad?.(event.source)}
    />
  )
}
