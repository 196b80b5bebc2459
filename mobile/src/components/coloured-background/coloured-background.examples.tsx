/*
 * Shows the background with a single colour and with a two-colour gradient.
 */
import { colours } from '../../tokens/colours'
import { Text } from '../text/text'
import { View } from '../view/view'
import { ColouredBackground } from './coloured-background'

const { subscription, flavours } = colours

/**
 * The wrapper has a fixed height because the background fills its parent. A string gives a plain
 * view and an array a gradient.
 */
const box = (name: string, bgColor: string | string[]) => ({
  name,
  element: (
    <View height={120}>
      <ColouredBackground bgColor={bgColor}>
        <Text>For every pet</Text>
      </ColouredBackground>
    </View>
  ),
})

export default [
  box('one colour', flavours.beige.value),
  box('gradient', [subscription.light.value, flavours['off-white'].value]),
]
