import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { accessibility } from '../../utilities/accessibility'
import { PressMargin } from '../../utilities/press-margin'
import { Stack } from '../stack/stack'
import { View } from '../view/view'

export type CarouselProgressDotsProps = {
  itemsLength: number
  selectedItem: number
  onDotPress?: ((index: number) => void) | undefined
  containerStyle?: StyleProp<ViewStyle>
}

const slop = { top: 12, bottom: 12, left: 4, right: 4 }

/** Shows which page of a carousel is on screen; a press on a dot may lead to its page. */
export const CarouselProgressDots = ({
  itemsLength,
  selectedItem,
  onDotPress,
  containerStyle,
}: CarouselProgressDotsProps) => (
  <Stack
    horizontal
    spacing="sm"
    centerH
    paddingBottom={20}
    accessibilityLabel="Pages"
    {...(onDotPress
      ? { role: 'group' }
      : {
          accessibilityRole: 'progressbar',
          accessibilityValue: { min: 1, max: itemsLength, now: selectedItem + 1 },
        })}
    style={containerStyle}
  >
    {Array.from({ length: itemsLength }, (_, index) => {
      const selected = index === selectedItem
      const dot = selected ? <View style={styles.disc} testID="dot-selected-indicator" /> : null
      const testID = selected ? 'progress-dot-selected' : 'progress-dot'
      return onDotPress ? (
        <Pressable
          key={index}
          {...accessibility({
            accessibilityRole: 'button' as const,
            accessibilityLabel: `${index + 1} / ${itemsLength}`,
            accessibilityState: { selected },
          })}
          onPress={() => onDotPress(index)}
          hitSlop={slop}
          testID={testID}
          style={({ pressed }) => [styles.ring, { opacity: pressed ? 0.7 : 1 }]}
        >
          <PressMargin slop={slop} />
          {dot}
        </Pressable>
      ) : (
        <View key={index} style={styles.ring} testID={testID}>
          {dot}
        </View>
      )
    })}
  </Stack>
)

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colours.neutral.charcoal.value,
    backgroundColor: colours.neutral.white.value,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 12, height: 12, borderRadius: 6, backgroundColor: colours.brand.base.value },
})
