import type { Picker } from '@react-native-picker/picker'
import { useRef, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

import { findChosen, isSet, listItems } from '../parts/items'
import type { PickerSelectItem, PickerSelectProps, PickerValue } from '../types'

type PickerSelectSettings = Pick<
  PickerSelectProps,
  'placeholder' | 'disabled' | 'items' | 'id' | 'value' | 'onValueChange' | 'onOpen'
>

/** The state of the platform's list picker: whether it is open and the item that it stands on. */
export function usePickerSelect(settings: PickerSelectSettings) {
  const { disabled = false, id, value, onValueChange, onOpen } = settings
  const ios = Platform.OS === 'ios'
  const allItems = listItems(settings)
  const [showPicker, setShowPicker] = useState(false)
  const [turnedTo, setTurnedTo] = useState<PickerSelectItem>()
  const pickerRef = useRef<Picker<PickerValue>>(null)
  // The list stands on the field's value, but for a wheel that is being turned. A choice that its owner refused is gone.
  const selectedItem = turnedTo ?? (isSet(value) ? findChosen(allItems, id, value) : undefined)

  const togglePicker = () => {
    if (disabled) return
    if (ios) {
      if (showPicker) onValueChange?.(selectedItem?.value, selectedItem?.id)
      else {
        Keyboard.dismiss()
        onOpen?.()
      }
      setShowPicker(!showPicker)
      setTurnedTo(undefined)
    } else {
      // The platform's own list opens with the focus and tells so itself. Each choice commits by itself too.
      Keyboard.dismiss()
      pickerRef.current?.focus()
    }
  }

  const handleValueChange = (next: PickerValue, index: number) => {
    if (ios) setTurnedTo(allItems[index])
    else onValueChange?.(next, index)
  }

  return { allItems, selectedItem, showPicker, togglePicker, handleValueChange, pickerRef }
}
