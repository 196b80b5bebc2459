import { useImperativeHandle, useRef, useState, type Ref } from 'react'
import {
  ActivityIndicator,
  Platform,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native'

import { colours } from '../../tokens/colours'
import { selectOnFocus } from '../../utilities/select-on-focus'
import { trimSubmit } from '../../utilities/trim-submit'
import { Icon } from '../icon/icon'
import { ClearIcon } from '../text-input/parts/clear-icon'
import { fieldFocusRing, inputText } from '../text-input/parts/styles'
import { Text } from '../text/text'
import { View } from '../view/view'

export type SearchBarProps = TextInputProps & {
  errorText?: string | undefined
  /** The cross only reports: the owner empties the value. */
  onClearPress?: (() => void) | undefined
  onLocationPress?: (() => void) | undefined
  textInputRef?: Ref<TextInputInstance> | undefined
  loading?: boolean | undefined
}

export function SearchBar({
  value,
  errorText,
  onClearPress,
  onSubmitEditing,
  onLocationPress,
  textInputRef,
  loading = false,
  onFocus,
  onBlur,
  style,
  ...inputProps
}: SearchBarProps) {
  const [focused, setFocused] = useState(false)
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(textInputRef, () => input.current)
  return (
    <View>
      <View
        row
        centerV
        paddingHorizontal="md"
        borderWidth={1}
        borderRadius={4}
        borderColor={colours.neutral.charcoal.value}
        bgColor={colours.neutral.white.value}
        style={focused && fieldFocusRing}
      >
        <View centerV minHeight={40} marginRight="sm">
          <Icon name="SearchOutline" width={18} height={18} color={colours.neutral.charcoal.value} />
        </View>
        <TextInput
          ref={input}
          value={value}
          onSubmitEditing={trimSubmit(onSubmitEditing)}
          {...selectOnFocus((event) => {
            setFocused(true)
            onFocus?.(event)
          })}
          onBlur={(event) => {
            setFocused(false)
            onBlur?.(event)
          }}
          returnKeyType="search"
          // To a browser "search" is a region of the page, and the field in it a search box.
          accessibilityRole={Platform.OS === 'web' ? ('searchbox' as 'search') : 'search'}
          maxFontSizeMultiplier={1.2}
          autoCorrect={false}
          placeholderTextColor={colours.neutral.silver.value}
          style={[inputText, styles.input, style]}
          {...inputProps}
        />
        {loading ? (
          <ActivityIndicator
            color={colours.brand.base.value}
            style={{ paddingRight: 8 }}
            accessibilityLabel="Loading"
            testID="search-bar-loading"
          />
        ) : null}
        <View centerV minHeight={40}>
          {value ? (
            <ClearIcon
              input={input}
              width={18}
              height={18}
              hitSlop={13}
              onPress={() => onClearPress?.()}
              accessibilityLabel="Clear search field"
              testID="search-bar-clear-icon"
            />
          ) : null}
          {value === '' && onLocationPress ? (
            <Icon
              name="LocationArrowOutline"
              width={18}
              height={18}
              hitSlop={13}
              color={colours.neutral.silver.value}
              onPress={onLocationPress}
              accessibilityLabel="Search by location"
              testID="search-bar-location-icon"
            />
          ) : null}
        </View>
      </View>
      {errorText ? (
        <View marginLeft="lg" marginTop="xs" role="alert">
          <Text variant="legal" color={colours.error.base.value}>
            {errorText}
          </Text>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    paddingVertical: 0,
    paddingHorizontal: 8,
    color: colours.brand.dark.value,
  },
})
