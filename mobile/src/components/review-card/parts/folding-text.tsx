import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Animated, StyleSheet } from 'react-native'

import { useTween } from '../../../hooks/use-tween'
import { colours } from '../../../tokens/colours'
import { hexToRGBA } from '../../../utilities/hex-to-rgba'
import { Text } from '../../text/text'
import { View } from '../../view/view'

const foldedHeight = 100
const moveTime = 250
const white = colours.neutral.white.value

type FoldingTextProps = { text: string; expanded: boolean }

/** A long text of which only the beginning shows, fading out, until it is expanded. */
export function FoldingText({ text, expanded }: FoldingTextProps) {
  const [natural, setNatural] = useState(foldedHeight)
  const height = useTween(expanded ? natural : foldedHeight, moveTime)
  const fade = useTween(expanded ? 0 : 1, moveTime)
  return (
    <Animated.View testID="descriptionContainer" style={{ height, overflow: 'hidden' }}>
      <View onLayout={({ nativeEvent }) => setNatural(nativeEvent.layout.height)}>
        <Text style={{ fontSize: 13 }}>{text}</Text>
      </View>
      <Animated.View style={[styles.band, { opacity: fade }]}>
        <LinearGradient colors={[hexToRGBA(white, 0), white]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  band: { position: 'absolute', bottom: 0, left: 0, width: '100%', height: 50, pointerEvents: 'none' },
})
