import type { Picker } from '@react-native-picker/picker'
import { useRef, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

import { findChosen, isSet, listItems, sameItems } from '../parts/items'
import type { PickerSelectItem, PickerSelectProps, PickerValue } from '../types'

type PickerSelectSettings = Pick<
  PickerSelectProps,
  'placeholder' | 'disabled' | 'items' | 'id' | 'value' | 'onValueChange' | 'onOpen'
>
type Followed = { allItems: PickerSelectItem[]; id: PickerValue; value: PickerValue }

/** The state of the platform's list picker: whether it is open and the item that it stands on. */
export function usePickerSelect(settings: PickerSelectSettings) {
  const { disabled = false, id, value, onValueChange, onOpen } = settings
  const ios = Platform.OS === 'ios'
  const allItems = listItems(settings)
  const [showPicker, setShowPicker] = useState(false)
  const [selectedItem, setSelectedItem] = useState<PickerSelectItem>()
  const [followed, setFollowed] = useState<Followed>()
  const pickerRef = useRef<Picker<PickerValue>>(null)

  // The held item follows the field, but not a list that was only made anew: the wheel may be turning.
  if (followed?.id !== id || followed?.value !== value || !sameItems(followed?.allItems ?? [], allItems)) {
    setFollowed({ allItems, id, value })
    if (isSet(value)) setSelectedItem(findChosen(allItems, id, value))
  }

  const togglePicker = () => {
    if (disabled) return
    if (ios) {
      if (showPicker) onValueChange?.(selectedItem?.value, selectedItem?.id)
      else {
        Keyboard.dismiss()
        onOpen?.()
      }
      setShowPicker(!showPicker)
    } else {
      // The platform's own list opens with the focus and tells so itself. Each choice commits by itself too.
      Keyboard.dismiss()
      pickerRef.current?.focus()
    }
  }

  const handleValueChange = (next: PickerValue, index: number) => {
    setSelectedItem(allItems[index])
    if (!ios) onValueChange?.(next, index)
  }

  return { allItems, selectedItem, showPicker, togglePicker, handleValueChange, pickerRef }
}
