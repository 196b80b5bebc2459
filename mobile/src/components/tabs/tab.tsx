import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { accessibility } from '../../utilities/accessibility'
import { Text } from '../text/text'
import { View } from '../view/view'

export type TabProps = {
  label: string
  /** What a press reports. */
  id?: string | undefined
  selected?: boolean | undefined
  disabled?: boolean | undefined
  onPress: (id: string) => void
  /** Marks the selected tab by a line under its label. */
  underlined?: boolean | undefined
  defaultLabelColor?: string | undefined
  backgroundColor?: string | undefined
  selectedTextColor?: string | undefined
  selectedUnderlineColor?: string | undefined
  tabStyles?: StyleProp<ViewStyle>
}

/** One tab of a strip. */
export function Tab({
  label,
  id = label,
  selected = false,
  disabled = false,
  onPress,
  underlined = false,
  defaultLabelColor,
  backgroundColor = colours.neutral.white.value,
  selectedTextColor = colours.brand.base.value,
  selectedUnderlineColor = colours.brand.base.value,
  tabStyles,
}: TabProps) {
  const idle = disabled ? (defaultLabelColor ?? colours.neutral.smoke.value) : defaultLabelColor
  return (
    <Pressable
      {...accessibility({
        accessibilityRole: 'tab' as const,
        accessibilityLabel: label,
        accessibilityState: { selected, disabled },
      })}
      disabled={disabled}
      onPress={() => onPress(id)}
      style={({ pressed }) => [
        styles.tab,
        selected && !underlined && [styles.raised, { backgroundColor }],
        pressed && { opacity: 0.6 },
        tabStyles,
      ]}
    >
      <View>
        <Text
          variant="caption"
          medium={!selected}
          bold={selected}
          textAlign="center"
          color={selected ? selectedTextColor : idle}
        >
          {label}
        </Text>
        {underlined && selected ? (
          <View marginTop="tiny" height={2} borderRadius={1} bgColor={selectedUnderlineColor} />
        ) : null}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    minHeight: 48,
    marginHorizontal: 5,
    padding: 10,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { boxShadow: '0 2px 5px rgba(0, 0, 0, 0.1)' },
})
