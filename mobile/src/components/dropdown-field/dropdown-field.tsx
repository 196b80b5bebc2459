import { Platform } from 'react-native'

import { colours } from '../../tokens/colours'
import { PickerSelect } from '../picker-select/picker-select'
import type { PickerSelectItem, PickerSelectProps, PickerValue } from '../picker-select/types'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import { DownChevron } from './parts/down-chevron'
import { shortPlaceholder } from './parts/short-placeholder'

export type DropdownFieldProps = Pick<PickerSelectProps, 'onValueChange'> & {
  options: PickerSelectItem[]
  value?: PickerValue
  /** Anything but a text means none. */
  placeholder?: unknown
  label?: string | undefined
  /** Sets the label on the border instead of above it. */
  labelInline?: boolean | undefined
  error?: string | undefined
  message?: string | undefined
  disabled?: boolean | undefined
  testID?: string | undefined
}

/** A labelled, bordered select with an error or a help line. */
export function DropdownField({
  options,
  value,
  onValueChange,
  placeholder,
  label,
  labelInline = false,
  error,
  message,
  disabled = false,
  testID,
}: DropdownFieldProps) {
  const hint = typeof placeholder === 'string' ? placeholder : undefined
  const name = `Dropdown field ${label ?? hint ?? ''}`
  const textColour = disabled ? colours.neutral.smoke.value : colours.brand.dark.value
  const text = { minWidth: '100%', minHeight: 40, paddingRight: 50, color: textColour } as const
  const border = error ? colours.error.base.value : colours.neutral.silver.value
  const line = error || message
  const chevron = <DownChevron hasError={Boolean(error)} disabled={disabled} />

  return (
    <Stack spacing="xs" fullWidth>
      <View
        row
        noWrap
        testID="input-container"
        // In a browser the real select inside carries the role and the name.
        {...(Platform.OS !== 'web' && {
          accessible: true,
          accessibilityRole: 'combobox',
          accessibilityLabel: name,
        })}
        borderWidth={1}
        borderBottomWidth={1}
        borderRadius={4}
        borderColor={disabled ? colours.neutral.smoke.value : border}
        paddingHorizontal={13}
        paddingVertical={4}
        minHeight={40}
        marginTop={labelInline ? 10 : 20}
      >
        {label ? (
          <View
            absolute
            zIndex={10}
            left={8}
            top={labelInline ? -8 : -22}
            paddingHorizontal={5}
            bgColor={colours.neutral.white.value}
            style={{ elevation: 0, pointerEvents: 'none' }}
          >
            <Text variant={labelInline ? 'caption' : 'button'} color={textColour}>
              {label}
            </Text>
          </View>
        ) : null}
        <View flex>
          <PickerSelect
            items={options}
            value={value}
            onValueChange={onValueChange}
            disabled={disabled}
            placeholder={hint && shortPlaceholder(hint)}
            touchableWrapperProps={{ accessibilityLabel: name, ...(testID && { testID }) }}
            style={{
              inputIOS: text,
              inputAndroid: text,
              iconContainer: { height: '100%', justifyContent: 'center' },
            }}
            Icon={() => chevron}
          />
        </View>
      </View>
      {line && !disabled ? (
        <View marginLeft={15} aria-live="polite">
          <Text variant="caption" color={error ? colours.error.base.value : colours.neutral.silver.value}>
            {line}
          </Text>
        </View>
      ) : null}
    </Stack>
  )
}
