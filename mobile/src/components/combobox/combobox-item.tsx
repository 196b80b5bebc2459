import { memo } from 'react'
import { Platform, Pressable } from 'react-native'

import { colours } from '../../tokens/colours'
import { Icon, type IconName } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'

export type ComboboxItemProps = {
  label: string
  onPress?: (() => void) | undefined
  iconName?: IconName | undefined
  /** The keyboard stands on this row. */
  highlighted?: boolean | undefined
  nativeID?: string | undefined
}

// In a browser the field keeps the focus and names the row that the arrow keys reached.
const row =
  Platform.OS === 'web' ? ({ role: 'option', tabIndex: -1 } as const) : ({ role: 'button' } as const)

export const ComboboxItem = memo(function ComboboxItem({
  label,
  onPress,
  iconName,
  highlighted = false,
  nativeID,
}: ComboboxItemProps) {
  return (
    <Pressable
      accessible
      {...row}
      nativeID={nativeID}
      aria-selected={highlighted}
      onPress={onPress}
      style={({ pressed }) => (pressed || highlighted) && { backgroundColor: colours.action.light.value }}
    >
      <Stack
        horizontal
        spacing="md"
        centerV
        paddingHorizontal="lg"
        // With one line of text a row is `ESTIMATED_ITEM_SIZE` high.
        paddingVertical={10}
        animationPreset="fromLeft"
        animationSpeed="medium"
      >
        {iconName ? (
          <Icon
            name={iconName}
            width={16}
            height={16}
            color={colours.neutral.silver.value}
            testID="options-search-input-icon"
          />
        ) : null}
        <Text variant="caption" color={colours.brand.dark.value}>
          {label}
        </Text>
      </Stack>
    </Pressable>
  )
})
