import { useId, useRef, useState } from 'react'
import { Platform } from 'react-native'

import { useSteady } from '../../hooks/use-steady'
import { colours } from '../../tokens/colours'
import { OutsidePress } from '../outside-press/outside-press'
import { TextInput } from '../text-input/text-input'
import { View } from '../view/view'
import { useOptionKeys } from './hooks/use-option-keys'
import { optionId, OptionList } from './parts/option-list'
import type { ComboboxOption, ComboboxProps } from './types'

const web = Platform.OS === 'web'

/** A search field with a list of options that its owner supplies while the person types. */
export function Combobox({
  options = [],
  value = '',
  onChangeText,
  optionsDisplayMode = 'focused',
  valueLengthBeforeSuggestions = 1,
  onOptionsShow,
  onOutsidePress,
  onFocus,
  onBlur,
  error,
  disabled = false,
  backgroundColor,
  ...inputProps
}: ComboboxProps) {
  const [focused, setFocused] = useState(false)
  const [open, setOpen] = useState(false)
  const wasShown = useRef(false)
  const listId = useId()

  const isOffered = useSteady(
    (valueLengthBeforeSuggestions === 0 || value !== '') &&
      options.length > 0 &&
      (focused || optionsDisplayMode === 'always'),
  )
  const shown = open && isOffered

  const pick = (option: ComboboxOption, byKey: boolean) => {
    option.onPress?.({ byKey })
    setOpen(false)
  }
  const chosen = options.findIndex(({ label }) => label === value)
  const { highlighted, pressKey } = useOptionKeys({
    open: shown,
    options,
    chosen,
    pick: (option) => pick(option, true),
    close: () => setOpen(false),
  })

  const content = (
    <>
      <TextInput
        accessibilityRole="combobox"
        {...(web && {
          'aria-expanded': shown,
          'aria-controls': shown ? listId : undefined,
          'aria-autocomplete': 'list',
          'aria-activedescendant': highlighted < 0 ? undefined : optionId(listId, highlighted),
          autoComplete: 'off',
          onKeyPress: pressKey,
          // Whoever has just picked by key is still in the field.
          onClick: () => setOpen(true),
        })}
        {...inputProps}
        value={value}
        disabled={disabled}
        error={shown ? undefined : error}
        onChangeText={(text) => {
          onChangeText(text)
          setOpen(true)
        }}
        onFocus={(event) => {
          setFocused(true)
          setOpen(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setFocused(false)
          onBlur?.(event)
        }}
        leftIconName="SearchOutline"
        leftIconColor={disabled ? colours.neutral.smoke.value : colours.brand.dark.value}
        leftIconProps={{
          accessibilityElementsHidden: true,
          importantForAccessibility: 'no-hide-descendants',
        }}
        inputContainerStyle={[
          { backgroundColor },
          shown && {
            borderBottomWidth: 0,
            borderBottomLeftRadius: 0,
            borderBottomRightRadius: 0,
            boxShadow: 'none',
          },
        ]}
      />
      <View
        testID="combobox-options-container"
        onLayout={(event) => {
          if (shown && !wasShown.current) onOptionsShow?.(event)
          wasShown.current = shown
        }}
      >
        {shown ? (
          <OptionList
            id={listId}
            options={options}
            chosen={chosen}
            focused={focused}
            highlighted={highlighted}
            onPick={(option) => pick(option, false)}
          />
        ) : null}
      </View>
    </>
  )

  if (!onOutsidePress || Platform.OS === 'android') return <View>{content}</View>
  return (
    <OutsidePress
      onOutsidePress={() => {
        setFocused(false)
        setOpen(false)
        onOutsidePress()
      }}
    >
      {content}
    </OutsidePress>
  )
}
