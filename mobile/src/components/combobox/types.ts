import type { ComponentProps } from 'react'
import type { LayoutChangeEvent } from 'react-native'

import type { IconName } from '../icon/icon'
import type { TextInput } from '../text-input/text-input'

export type ComboboxOption = {
  label: string
  value?: string | undefined
  iconName?: IconName | undefined
  /** What picking the row does. The field's text stays what its owner sets. */
  onPress?: ((how: { byKey: boolean }) => void) | undefined
}

export type ComboboxProps = ComponentProps<typeof TextInput> & {
  /** The rows to offer, already filtered. */
  options?: ComboboxOption[] | undefined
  /** "always" keeps the list when the field loses the focus. */
  optionsDisplayMode?: 'focused' | 'always' | undefined
  /** 0 offers rows for an empty field too. */
  valueLengthBeforeSuggestions?: number | undefined
  /** Runs each time the list has come into view. */
  onOptionsShow?: ((event: LayoutChangeEvent) => void) | undefined
  onOutsidePress?: (() => void) | undefined
  backgroundColor?: string | undefined
}
