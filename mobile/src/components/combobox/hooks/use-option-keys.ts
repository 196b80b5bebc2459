import { useState } from 'react'
import type { TextInputKeyPressEvent } from 'react-native'

import type { ComboboxOption } from '../types'

type OptionKeys = {
  open: boolean
  options: ComboboxOption[]
  pick: (option: ComboboxOption) => void
  close: () => void
}

/** Moves through the options with the arrow keys, picks with Enter and closes with Escape. */
export function useOptionKeys({ open, options, pick, close }: OptionKeys) {
  const [reached, setReached] = useState(-1)
  const highlighted = open && reached < options.length ? reached : -1

  const pressKey = (event: TextInputKeyPressEvent) => {
    if (!open) return
    const { key } = event.nativeEvent
    const option = options[highlighted]
    if (key === 'ArrowDown') setReached((highlighted + 1) % options.length)
    else if (key === 'ArrowUp') setReached((highlighted <= 0 ? options.length : highlighted) - 1)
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
