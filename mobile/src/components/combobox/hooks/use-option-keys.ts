import { useState } from 'react'
import type { TextInputKeyPressEvent } from 'react-native'

import type { ComboboxOption } from '../types'

type OptionKeys = {
  open: boolean
  options: ComboboxOption[]
  /** The place of the option that the field names, or -1: the keys go on from there. */
  chosen: number
  pick: (option: ComboboxOption) => void
  close: () => void
}

/** Moves through the options with the arrow keys, picks with Enter and closes with Escape. */
export function useOptionKeys({ open, options, chosen, pick, close }: OptionKeys) {
  /** Nothing until a key is pressed. A text that was typed begins before the first option. */
  const [reached, setReached] = useState<number>()
  // The next opening may offer other options.
  if (!open && reached !== undefined) setReached(undefined)
  const highlighted = open && reached !== undefined && reached < options.length ? reached : -1
  const from = reached === undefined ? chosen : highlighted

  const pressKey = (event: TextInputKeyPressEvent) => {
    if (!open) return
    const { key } = event.nativeEvent
    const option = options[highlighted]
    if (key === 'ArrowDown') setReached((from + 1) % options.length)
    else if (key === 'ArrowUp') setReached((from <= 0 ? options.length : from) - 1)
    else if (key === 'Escape') close()
    else if (key === 'Enter' && option) pick(option)
    else {
      setReached(-1)
      return
    }
    event.preventDefault()
  }
  return { highlighted, pressKey }
}
