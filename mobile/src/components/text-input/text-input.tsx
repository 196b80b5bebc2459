import { useId, useImperativeHandle, useRef, useState } from 'react'
import {
  ActivityIndicator,
  TextInput as NativeTextInput,
  Platform,
  StyleSheet,
  type TextInputProps as NativeTextInputProps,
  type TextInputInstance,
} from 'react-native'

import { useSteady } from '../../hooks/use-steady'
import { colours } from '../../tokens/colours'
import { selectOnFocus } from '../../utilities/select-on-focus'
import { trimSubmit } from '../../utilities/trim-submit'
import { Icon } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import { FloatingLabel } from './parts/floating-label'
import { RightIcons } from './parts/right-icons'
import { fieldFocusRing, inputText } from './parts/styles'
import type { TextInputProps } from './types'
import { ValidationState } from './validation-state'

/** A bordered single-line field whose label floats onto its border. */
export function TextInput({
  ref,
  label,
  value = '',
  onChangeText,
  required = false,
  error: latestError,
  success,
  disabled = false,
  editable = true,
  onFocus,
  onBlur,
  onSubmitEditing,
  onClearPress,
  leftIconName,
  leftIconColor,
  leftIconProps,
  rightIconName,
  rightIconColor,
  rightIconProps,
  onRightIconPress,
  supportingText,
  loading = false,
  inputContainerStyle,
  labelStyle,
  containerTestID = 'text-input-container',
  errorTestId = 'text-input-validation-message',
  style,
  ...inputProps
}: TextInputProps) {
  const [focused, setFocused] = useState(false)
  const error = useSteady(latestError)
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(ref, () => input.current)
  const messageId = useId()
  const hasMessage = !disabled && Boolean(error || success)
  const colour = fieldColour({ disabled, error, success, focused })

  const enter: NativeTextInputProps['onFocus'] = (event) => {
    setFocused(true)
    onFocus?.(event)
  }
  const clear = () => {
    onClearPress?.()
    onChangeText('')
  }

  return (
    <Stack spacing="xxs">
      <View
        row
        testID={containerTestID}
        style={[
          styles.row,
          { borderColor: colour, borderWidth: focused ? 1.5 : 1 },
          focused && fieldFocusRing,
          inputContainerStyle,
        ]}
      >
        <FloatingLabel
          label={label}
          raised={focused || value !== ''}
          indented={Boolean(leftIconName)}
          colour={disabled ? colours.neutral.silver.value : colour}
          required={required && !disabled}
          style={labelStyle}
        />
        {leftIconName ? (
          <View centerV minHeight={40} marginRight="sm">
            <Icon
              name={leftIconName}
              width={16}
              height={16}
              color={leftIconColor}
              testID="text-input-left-icon"
              {...leftIconProps}
            />
          </View>
        ) : null}
        <NativeTextInput
          ref={input}
          value={value}
          onChangeText={onChangeText}
          onBlur={(event) => {
            onBlur?.(event)
            setFocused(false)
          }}
          onSubmitEditing={trimSubmit(onSubmitEditing)}
          autoCapitalize="none"
          autoCorrect={false}
          editable={!disabled && editable}
          accessibilityLabel={label}
          {...(disabled ? { onFocus: enter } : selectOnFocus(enter))}
          {...fieldState({ disabled, required, error, messageId: hasMessage ? messageId : undefined })}
          style={[
            inputText,
            styles.input,
            { color: disabled ? colours.neutral.silver.value : colours.brand.dark.value },
            style,
          ]}
          {...inputProps}
        />
        {loading ? (
          <ActivityIndicator
            accessibilityLabel="Loading"
            color={colours.brand.base.value}
            style={styles.spinner}
          />
        ) : null}
        <RightIcons
          input={input}
          actionName={rightIconName}
          actionColour={rightIconColor}
          actionProps={rightIconProps}
          onActionPress={onRightIconPress}
          onClear={value !== '' && !disabled && editable ? clear : undefined}
          state={hasMessage ? (error ? 'error' : 'success') : undefined}
        />
      </View>
      <View paddingHorizontal={15} aria-live="polite" nativeID={messageId}>
        {hasMessage ? <ValidationState error={error} success={success} testId={errorTestId} /> : null}
        {supportingText ? (
          <Text variant="legal" color={colours.neutral.charcoal.value}>
            {supportingText}
          </Text>
        ) : null}
      </View>
    </Stack>
  )
}

type FieldLook = {
  disabled: boolean
  error: string | undefined
  success: string | undefined
  focused: boolean
}

function fieldColour({ disabled, error, success, focused }: FieldLook) {
  if (disabled) return colours.neutral.smoke.value
  if (error) return colours.error.base.value
  if (success) return colours.brand.base.value
  return focused ? colours.action.base.value : colours.neutral.silver.value
}

type FieldState = {
  disabled: boolean
  required: boolean
  error: string | undefined
  messageId: string | undefined
}

/** What a browser tells a screen reader about the field beyond its name. */
const fieldState = ({ disabled, required, error, messageId }: FieldState) =>
  Platform.OS === 'web'
    ? {
        'aria-disabled': disabled || undefined,
        'aria-required': required || undefined,
        'aria-invalid': (!disabled && Boolean(error)) || undefined,
        'aria-describedby': messageId,
      }
    : {}

const styles = StyleSheet.create({
  row: {
    borderRadius: 4,
    paddingHorizontal: 13,
    paddingVertical: 4,
    minHeight: 40,
    width: '100%',
    backgroundColor: colours.neutral.white.value,
  },
  input: {
    paddingTop: 0,
    paddingBottom: 0,
    minHeight: 40,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    minWidth: 0,
  },
  spinner: { paddingHorizontal: 8 },
})
