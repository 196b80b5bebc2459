import type { TextInputSubmitEditingEvent } from 'react-native'

/** Passes a submit event on with its text trimmed. */
export const trimSubmit =
  (onSubmit: ((event: TextInputSubmitEditingEvent) => unknown) | null | undefined) =>
  (event: TextInputSubmitEditingEvent) => {
    const content: { text: string } = event.nativeEvent
    if (content.text) content.text = content.text.trim()
    onSubmit?.(event)
  }
