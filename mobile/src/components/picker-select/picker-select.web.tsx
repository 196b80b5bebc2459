import { useState, type ChangeEvent, type CSSProperties } from 'react'

import { fieldFocusRing } from '../text-input/parts/styles'
import { View } from '../view/view'
import { chosenLabel, itemColour, itemKey, listItems } from './parts/items'
import { PickerTextInput } from './parts/picker-text-input'
import type { PickerSelectProps } from './types'

/** A field that opens the browser's own list. The real select lies unseen over the drawn field. */
export function PickerSelect({
  testID = 'picker-select',
  touchableWrapperProps,
  style = {},
  Icon,
  placeholder,
  value,
  disabled = false,
  onOpen,
  onValueChange,
  items,
}: PickerSelectProps) {
  const [focused, setFocused] = useState(false)
  const allItems = listItems({ items, placeholder })
  const found = allItems.findIndex((item) => item.value === value)
  // With nothing chosen the list stands on its placeholder, from where the arrow keys go on.
  const chosen = found < 0 && placeholder ? 0 : found

  const choose = (event: ChangeEvent<HTMLSelectElement>) => {
    const index = Number(event.target.value)
    onValueChange?.(allItems[index]?.value, index)
  }

  return (
    <View
      alignSelf="stretch"
      style={[style.viewContainer, focused && { borderRadius: 4, ...fieldFocusRing }]}
    >
      <PickerTextInput
        value={chosenLabel(allItems, value)}
        placeholder={placeholder}
        disabled={disabled}
        Icon={Icon}
        style={{
          input: style.inputAndroid,
          container: style.inputAndroidContainer,
          iconContainer: style.iconContainer,
        }}
      />
      <select
        data-testid={touchableWrapperProps?.testID ?? testID}
        aria-label={touchableWrapperProps?.accessibilityLabel ?? placeholder}
        disabled={disabled}
        value={chosen < 0 ? '' : chosen}
        onChange={choose}
        onFocus={() => {
          setFocused(true)
          onOpen?.()
        }}
        onBlur={() => setFocused(false)}
        style={disabled ? { ...overlay, cursor: 'default' } : overlay}
      >
        {chosen < 0 ? <option value="" hidden /> : null}
        {allItems.map((item, index) => (
          <option
            key={itemKey(item)}
            value={index}
            data-testid={item.testID}
            style={{ color: itemColour(item) }}
          >
            {item.label}
          </option>
        ))}
      </select>
    </View>
  )
}

const overlay: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  fontSize: 16,
  cursor: 'pointer',
}
