import type { TextInputProps } from 'react-native'

/**
 * What a field takes whose text is selected when it gets the focus. The browser's native layer would also select what
 * has been typed since, and the next letter replace it.
 */
export const selectOnFocus = (onFocus: TextInputProps['onFocus']): TextInputProps => ({
  onFocus: (event) => {
    onFocus?.(event)
    const field = event.target as unknown as HTMLInputElement
    const text = field.value
    // A press puts its cursor down after the focus.
    setTimeout(() => {
      if (document.activeElement === field && field.value === text) field.select()
    })
  },
})
