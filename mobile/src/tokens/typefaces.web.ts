import type { TextStyle } from 'react-native'

export type Weight = 'regular' | 'semiBold' | 'bold' | 'extraBold'

const faces = {
  regular: ['Nunito_400Regular', '400'],
  semiBold: ['Nunito_600SemiBold', '600'],
  bold: ['Nunito_700Bold', '700'],
  extraBold: ['Nunito_800ExtraBold', '800'],
} as const

/** The typeface in one weight, with the system's own to read until it has arrived. */
export const typeface = (weight: Weight): TextStyle => ({
  fontFamily: `${faces[weight][0]}, ui-rounded, system-ui, sans-serif`,
  fontWeight: faces[weight][1],
})

/** In units that follow the text size set in the browser. */
export const textSize = (fontSize: number, lineHeight: number) =>
  ({ fontSize: `${fontSize / 16}rem`, lineHeight: `${lineHeight / 16}rem` }) as unknown as TextStyle
