import type { Insets, StyleProp, ViewProps, ViewStyle } from 'react-native'
import { Pressable } from 'react-native'
import { colours } from '../../tokens/colours'
import { Text } from '../text/text'
import { View } from '../view/view'
import { Canvas } from './parts/canvas'
import { drawings, type Drawing } from './parts/drawings'
import { glyphs } from './parts/glyphs'

export type IconName = keyof typeof glyphs | keyof typeof drawings

type Size = number | '100%'

export type IconProps = Omit<ViewProps, 'children' | 'hitSlop' | 'style'> & {
  name: IconName
  width?: Size
  height?: Size
  iconWidth?: number
  iconHeight?: number
  color?: string
  /** Left, top, width and height of the part of the drawing to show. */
  viewBox?: string
  /** Makes the icon itself a button. */
  onPress?: () => void
  hitSlop?: number | Insets
  disabled?: boolean
  /** A text on a small badge at the icon's corner. */
  badgeLabel?: string
  style?: StyleProp<ViewStyle>
}

const all: Record<string, string | Drawing> = { ...glyphs, ...drawings }

export const isIconName = (name: string | undefined): name is IconName =>
  Boolean(name && Object.hasOwn(all, name))

function measure(drawing: { width: number; height: number }, width?: Size, height?: Size) {
  const ratio = drawing.width / drawing.height
  if (width !== undefined) return [width, height ?? (width === '100%' ? width : width / ratio)] as const
  if (height !== undefined) return [height === '100%' ? height : height * ratio, height] as const
  return [drawing.width, drawing.height] as const
}

/** Margins around a pressable icon, drawn as a box because a browser knows no hit slop. */
function slopBox(slop: number | Insets): ViewStyle {
  const sides = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop
  return {
    position: 'absolute',
    top: -(sides.top ?? 0),
    right: -(sides.right ?? 0),
    bottom: -(sides.bottom ?? 0),
    left: -(sides.left ?? 0),
  }
}

export function Icon({
  name,
  iconWidth,
  iconHeight,
  width = iconWidth,
  height = iconHeight,
  color,
  viewBox,
  onPress,
  hitSlop = 12,
  disabled,
  badgeLabel,
  style,
  ...props
}: IconProps) {
  const found = all[name]
  if (!found) return null
  const glyph = typeof found === 'string'
  const drawing = glyph ? { width: 20, height: 20 } : found
  const [w, h] = measure(drawing, width, height)
  const shapes = glyph
    ? [{ d: found, fill: color ?? colours.neutral.black.value }]
    : found.shapes.map(({ standard = 'none', ...shape }) => ({
        ...shape,
        fill: shape.fill ?? color ?? standard,
      }))
  const box = glyph ? '0 0 256 256' : `0 0 ${found.width} ${found.height}`

  const content = (
    <>
      <Canvas width={w} height={h} viewBox={viewBox ?? box} shapes={shapes} />
      {badgeLabel ? (
        <View
          absolute
          top={-6}
          left="55%"
          center
          minWidth={18}
          height={18}
          paddingHorizontal="xxs"
          borderRadius={9}
          bgColor={colours.brand.hover.value}
        >
          <Text variant="legal" bold color={colours.neutral.white.value} maxFontSizeMultiplier={1}>
            {badgeLabel}
          </Text>
        </View>
      ) : null}
    </>
  )
  const frame = [{ width: w, height: h }, style]
  if (!onPress) {
    const label = props.accessibilityLabel
    return (
      <View accessibilityRole={label ? 'image' : undefined} {...props} style={frame}>
        {content}
      </View>
    )
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      onPress={onPress}
      disabled={disabled}
      style={({ pressed }) => [frame, { opacity: disabled ? 0.4 : pressed ? 0.6 : 1 }]}
    >
      <View style={slopBox(hitSlop)} />
      {content}
    </Pressable>
  )
}
