import type { CSSProperties } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { getAssetByID } from 'react-native-web/dist/modules/AssetRegistry'

import type { ImageProps } from './types'

export type { ImageProps } from './types'

const filling: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' }

const addressOf = (source: ImageProps['source']) => {
  if (Array.isArray(source)) return source.at(-1)?.uri
  if (typeof source !== 'number') return source?.uri
  const { httpServerLocation, name, type } = getAssetByID(source)
  return `${httpServerLocation}/${name}.${type}`
}

/**
 * A picture, drawn or photographed. The browser's own element loads it when it comes near the window, and needs no
 * drawing anew when it arrives.
 */
export function Image({
  source,
  alt = '',
  contentFit = 'cover',
  contentPosition,
  style,
  onLoad,
  onError,
  testID,
}: ImageProps) {
  const address = addressOf(source)
  return (
    <View style={[styles.box, style as ViewStyle]} testID={testID}>
      {address ? (
        <img
          // Another picture must not be preceded by the one before.
          key={address}
          {...(Array.isArray(source) && {
            srcSet: source.map(({ uri, width }) => `${uri} ${width}w`).join(),
            sizes: 'auto, 100vw',
          })}
          src={address}
          alt={alt}
          loading={typeof source === 'number' ? 'eager' : 'lazy'}
          draggable={false}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.({ width, height })
          }
          onError={onError}
          style={{ ...filling, objectFit: contentFit, objectPosition: contentPosition }}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
