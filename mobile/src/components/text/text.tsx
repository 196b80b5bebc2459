import type { ComponentRef, ReactNode, Ref } from 'react'
import {
  StyleSheet,
  type Text as NativeText,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native'

import { colours } from '../../tokens/colours'
import { textSize, typeface, type Weight } from '../../tokens/typefaces'
import { accessibility } from '../../utilities/accessibility'
import { PlatformText } from './parts/platform-text'
import { pressableText } from './parts/pressable-text'

export type TextVariant =
  'heading_1' | 'heading_2' | 'heading_3' | 'subheading' | 'caption' | 'legal' | 'button'

export type TextProps = PlatformTextProps & {
  /** Missing means body text. */
  variant?: TextVariant
  type?: 'body' | 'brand'
  bold?: boolean
  semiBold?: boolean
  medium?: boolean
  regular?: boolean
  light?: boolean
  italic?: boolean
  underline?: boolean
  color?: string
  textAlign?: TextStyle['textAlign']
  children?: ReactNode
  ref?: Ref<ComponentRef<typeof NativeText>>
}

type Look = { size: TextStyle; weight: Weight; brandWeight: Weight }

const looks: Record<TextVariant | 'body', Look> = {
  heading_1: { size: textSize(32, 38), weight: 'bold', brandWeight: 'extraBold' },
  heading_2: { size: textSize(24, 30), weight: 'bold', brandWeight: 'extraBold' },
  heading_3: { size: textSize(20, 26), weight: 'bold', brandWeight: 'extraBold' },
  subheading: { size: textSize(18, 24), weight: 'regular', brandWeight: 'bold' },
  body: { size: textSize(16, 24), weight: 'regular', brandWeight: 'bold' },
  caption: { size: textSize(14, 20), weight: 'regular', brandWeight: 'semiBold' },
  legal: { size: textSize(12, 16), weight: 'regular', brandWeight: 'semiBold' },
  button: { size: textSize(16, 22), weight: 'semiBold', brandWeight: 'bold' },
}

const known = new Map<string, TextStyle>()

/** The same look is the same registered style each time, which a browser shares between texts. */
function registered(key: string, create: () => TextStyle) {
  let look = known.get(key)
  if (!look) known.set(key, (look = StyleSheet.create({ look: create() }).look))
  return look
}

/** Shows text. A nested `Text` inherits nothing: it draws the complete style of its own variant. */
export function Text({
  variant,
  type = 'body',
  bold,
  semiBold,
  medium,
  regular,
  light,
  italic,
  underline,
  color = colours.neutral.black.value,
  textAlign,
  style,
  ...props
}: TextProps) {
  const look = looks[variant ?? 'body'] ?? looks.body
  const flag = bold ? 'bold' : semiBold || medium ? 'semiBold' : regular || light ? 'regular' : undefined
  const weight = flag === 'bold' && type === 'brand' ? 'extraBold' : flag
  const shownWeight = weight ?? (type === 'brand' ? look.brandWeight : look.weight)
  const own = registered([variant, shownWeight, color, textAlign, italic, underline].join(), () => ({
    ...look.size,
    ...typeface(shownWeight),
    color,
    textAlign,
    fontStyle: italic ? 'italic' : 'normal',
    textDecorationLine: underline ? 'underline' : 'none',
  }))
  return <PlatformText {...pressableText(accessibility(props))} style={style ? [own, style] : own} />
}
