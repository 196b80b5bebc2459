import { colours } from '../../../tokens/colours'
import type { PickerSelectItem, PickerSelectProps, PickerValue } from '../types'

/** A chosen value: none, false, 0 and the empty text are not. */
export const isSet = (value: PickerValue) => Boolean(value)

export const listItems = ({ items = [], placeholder }: Pick<PickerSelectProps, 'items' | 'placeholder'>) =>
  placeholder ? [{ label: placeholder, value: null, id: 0 }, ...items] : items

export const itemKey = ({ id, label }: PickerSelectItem) => String(id ?? label)

export const itemColour = ({ value }: PickerSelectItem) =>
  isSet(value) ? colours.brand.dark.value : colours.neutral.ash.value

/** The text in the field. */
export const chosenLabel = (items: PickerSelectItem[], value: PickerValue) =>
  items.find((item) => item.value === value)?.label

/** The item that the list stands on: the one with the field's id or value, else the first. */
export const findChosen = (items: PickerSelectItem[], id: PickerValue, value: PickerValue) =>
  items.find((item) => (isSet(item.id) && isSet(id) ? item.id === id : item.value === value)) ?? items[0]
