import type { TextInputProps } from 'react-native'

/** What a field takes whose text is selected when it gets the focus. */
export const selectOnFocus = (onFocus: TextInputProps['onFocus']): TextInputProps => ({
  selectTextOnFocus: true,
  onFocus,
})
