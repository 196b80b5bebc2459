import type { TextStyle } from 'react-native'

export type Weight = 'regular' | 'semiBold' | 'bold' | 'extraBold'

const families: Record<Weight, string> = {
  regular: 'Nunito_400Regular',
  semiBold: 'Nunito_600SemiBold',
  bold: 'Nunito_700Bold',
  extraBold: 'Nunito_800ExtraBold',
}

/** The typeface in one weight. Each weight is a family of its own, so `fontWeight` is never set beside it. */
export const typeface = (weight: Weight): TextStyle => ({ fontFamily: families[weight] })

export const textSize = (fontSize: number, lineHeight: number): TextStyle => ({ fontSize, lineHeight })
