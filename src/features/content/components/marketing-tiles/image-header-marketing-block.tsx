import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { getTheme, Image, Text, View } from '@/components/design-system'

import { alignmentOf } from './alignment'
import { TileFrame, type MarketingBlockProps } from './tile-frame'

/** A tile headed by a picture, such as a brand's logo. */
export function ImageHeaderMarketingBlock({ data, short = false }: MarketingBlockProps) {
  const [aspectRatio, setAspectRatio] = useState(1)
  const { body } = getTheme(data.theme, data.themeVariant)
  return (
    <TileFrame data={data} short={short} testID="image-header-marketing-block">
      <View style={{ gap: short ? 6 : 12, alignItems: alignmentOf(data.contentAlignment).items }}>
        <View height={60}>
          <Image
            source={{ uri: data.headerImage?.url }}
            alt={data.headerImage?.altText}
            contentFit="contain"
            onLoad={({ width, height }) => {
              if (width && height) setAspectRatio(width / height)
            }}
            testID="image-header-marketing-block-header-image"
            style={{ height: 60, aspectRatio }}
          />
        </View>
        <Text
          variant="caption"
          color={body.value}
          textAlign={alignmentOf(data.contentAlignment).text}
          numberOfLines={short ? 2 : undefined}
          style={short ? styles.short : undefined}
        >
          {data.description}
        </Text>
      </View>
    </TileFrame>
  )
}

const styles = StyleSheet.create({ short: { maxWidth: '75%' } })
