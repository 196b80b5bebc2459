import type { CSSProperties } from 'react'
import { StyleSheet, View, type ImageStyle, type ViewStyle } from 'react-native'
import { getAssetByID } from 'react-native-web/dist/modules/AssetRegistry'

import type { ImageProps } from './types'

export type { ImageProps } from './types'

const filling: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' }
const fits: Partial<Record<string, CSSProperties['objectFit']>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
}

const addressOf = (source: ImageProps['source']) => {
  if (typeof source !== 'number') return source?.uri
  const { httpServerLocation, name, type } = getAssetByID(source)
  return `${httpServerLocation}/${name}.${type}`
}

/**
 * A picture, which fills its box in the way that `resizeMode` says. The browser's own element loads it when it comes
 * near the window, and needs no drawing anew when it arrives.
 */
export function Image({
  source,
  resizeMode,
  style,
  accessibilityLabel,
  alt = accessibilityLabel,
  onLoad,
  onError,
  testID,
}: ImageProps) {
  const address = addressOf(source)
  const { resizeMode: styled, ...box }: ImageStyle = StyleSheet.flatten(style) ?? {}
  return (
    <View style={[styles.box, box as ViewStyle]} testID={testID}>
      {address ? (
        <img
          // Another picture must not be preceded by the one before.
          key={address}
          src={address}
          alt={alt ?? ''}
          loading={typeof source === 'number' ? 'eager' : 'lazy'}
          draggable={false}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.({ nativeEvent: { source: { uri: address, width, height } } } as never)
          }
          onError={() => onError?.({ nativeEvent: { error: address } } as never)}
          style={{ ...filling, objectFit: fits[resizeMode ?? styled ?? ''] ?? 'cover' }}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
