import { Platform, type TextStyle, type ViewStyle } from 'react-native'

/** Typed text. 16 points keep phone browsers from zooming in on the field. */
export const inputText: TextStyle = {
  fontFamily: 'Nunito_400Regular',
  fontSize: 16,
  // The field's own border shows the focus.
  ...(Platform.OS === 'web' && { outlineStyle: 'none' as 'solid' }),
}

export const fieldFocusRing = { boxShadow: '0 0 0 3px rgba(0, 89, 171, 0.16)' } satisfies ViewStyle
