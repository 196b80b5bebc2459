import { useLayoutEffect, useRef, useState } from 'react'
import { Platform, type TextInputInstance, type TextInputProps } from 'react-native'

type ChangeEvent = Parameters<NonNullable<TextInputProps['onChange']>>[0]
type Edit = { cursor: number | null | undefined; isForwards: boolean }

/** Where an edit left the cursor, and whether it deleted what lay ahead. */
const readEdit = ({ nativeEvent, target }: ChangeEvent): Edit =>
  Platform.OS === 'web'
    ? {
        cursor: (target as unknown as HTMLInputElement).selectionEnd,
        isForwards: (nativeEvent as unknown as InputEvent).inputType === 'deleteContentForward',
      }
    : { cursor: nativeEvent.selection?.end, isForwards: false }

const moveCursor = (input: TextInputInstance | null, place: number) => {
  if (Platform.OS !== 'web') return input?.setSelection(place, place)
  // In a browser, React takes back a refused text only after this drawing.
  return queueMicrotask(() => (input as HTMLInputElement | null)?.setSelectionRange(place, place))
}

/** The place in a text that has as many digits after it. Deleting forwards goes on behind a separator there. */
const placeBefore = (digits: number, text: string, isForwards: boolean) =>
  text.search(new RegExp(isForwards ? `(\\d\\D*){${digits}}$` : `(\\D*\\d){${digits}}\\D*$`))

/**
 * Leaves the cursor between the same digits where a field shows something else than what was typed: by itself it would
 * go to the end, and the next digit with it.
 */
export const useCursor = () => {
  const input = useRef<TextInputInstance>(null)
  const edit = useRef<Edit>(undefined)
  const [move, setMove] = useState<{ place: number }>()
  useLayoutEffect(() => {
    if (move) moveCursor(input.current, move.place)
  }, [move])
  return {
    input,
    noteEdit: (event: ChangeEvent) => {
      edit.current = readEdit(event)
    },
    keepCursor: (typed: string, shown: string) => {
      const { cursor, isForwards = false } = edit.current ?? {}
      const digitsAfter = typed.slice(cursor ?? typed.length).replace(/\D/g, '').length
      if (typed !== shown && digitsAfter) setMove({ place: placeBefore(digitsAfter, shown, isForwards) })
    },
  }
}
