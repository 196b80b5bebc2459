import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import type { MarketingCarouselItem } from '@/api/contract/content'
import { getTheme, Image, Text, View } from '@/components/design-system'

import { useCMSNavigation } from '../blocks/use-cms-navigation'
import { alignmentOf } from './alignment'

export type MarketingBlockProps = { data: MarketingCarouselItem; short?: boolean }

/** Width by height. */
export const tileRatio = (short: boolean) => (short ? 327 / 180 : 8 / 11)

/** A tile with words over a picture. All of it is one button, which looks like a button within it. */
export function TileFrame({
  data,
  short = false,
  testID,
  children,
}: MarketingBlockProps & { testID: string; children: ReactNode }) {
  const { handleNavigation } = useCMSNavigation(data.callToAction)
  const { background, cta } = getTheme(data.theme, data.themeVariant)
  const alignment = alignmentOf(data.contentAlignment)
  const buttonText = data.callToAction?.buttonText
  return (
    <Pressable
      accessibilityRole="button"
      onPress={handleNavigation}
      testID={testID}
      style={({ pressed }) => [
        styles.tile,
        { aspectRatio: tileRatio(short), backgroundColor: background.value },
        pressed && styles.pressed,
      ]}
    >
      {data.backgroundImage ? (
        <Image
          source={{ uri: data.backgroundImage.url }}
          alt={data.backgroundImage.altText}
          testID={`${testID}-background-image`}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View style={[styles.content, { alignItems: alignment.items }]}>{children}</View>
      {buttonText ? (
        <View style={[styles.button, { backgroundColor: cta.background.value }, alignment.button]}>
          <Text variant="caption" bold color={cta.text.value}>
            {buttonText}
          </Text>
        </View>
      ) : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: { width: '100%', alignItems: 'center', overflow: 'hidden', borderRadius: 8 },
  pressed: { opacity: 0.7 },
  content: { flexGrow: 1, width: '100%', padding: 16, overflow: 'hidden' },
  button: {
    position: 'absolute',
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
  },
})
