import { useRef, useState } from 'react'

const length = 4

/** The digits typed so far, driven by the keys of the hidden input. */
export function usePinNumber(onPinChange: (pin: string) => void) {
  const [digits, setDigits] = useState('')
  const keyWasNamed = useRef(false)

  const enter = (digit: string) => {
    if (digits.length === length) return
    setDigits(digits + digit)
    onPinChange(digits + digit)
  }
  const goBack = () => setDigits(digits.slice(0, -1))

  return {
    digits,
    complete: digits.length === length,
    pressKey: (key: string) => {
      keyWasNamed.current = key !== 'Unidentified'
      if (key === 'Backspace') goBack()
      else if (/^\d$/.test(key)) enter(key)
    },
    // On-screen keyboards of some browsers don't name their keys: only the changed text tells what was pressed.
    changeText: (text: string) => {
      if (keyWasNamed.current) return
      const last = text.at(-1) ?? ''
      if (text.length < digits.length) goBack()
      else if (text.length > digits.length && /^\d$/.test(last)) enter(last)
    },
  }
}
