/*
 * Draws an icon by name, as a plain view or, with `onPress`, as a button. One map gives the
 * natural size of each name; entries with shapes are painted at once, the others go to a canvas
 * that is loaded on demand. `measure` settles the two sides, which the frame and the canvas then
 * share. A name missing from the map draws nothing.
 */
import { Pressable, type Insets, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { lateExtra } from '../../utilities/late-code'
import { PressMargin } from '../../utilities/press-margin'
import { Text } from '../text/text'
import { View } from '../view/view'
import { Canvas } from './parts/canvas'
import { drawings, lateBoxes } from './parts/drawings'
import { glyphs, lateGlyphNames } from './parts/glyphs'
import { paint } from './parts/paint'
import type { Shape } from './parts/shapes'

/**
 * The dynamic import lets a bundler keep the late shapes out of the first load. A static import of
 * that module from here would pull them back in.
 */
const LateCanvas = lateExtra(async () => (await import('./parts/late-canvas')).default)

export type IconName =
  keyof typeof glyphs | keyof typeof drawings | keyof typeof lateBoxes | (typeof lateGlyphNames)[number]

type Size = number | '100%'

export type IconProps = Omit<ViewProps, 'children' | 'hitSlop' | 'style'> & {
  name: IconName
  width?: Size
  height?: Size
  /**
   * Stands in when `width` is left out, as `iconHeight` does for `height`.
   */
  iconWidth?: number
  iconHeight?: number
  color?: string
  /** Left, top, width and height of the part of the drawing to show. */
  viewBox?: string
  /** Takes the shape of its place. */
  stretched?: boolean
  /** Makes the icon itself a button. */
  onPress?: () => void
  /**
   * Used only together with `onPress`; the pressable and `PressMargin` get the same value.
   */
  hitSlop?: number | Insets
  disabled?: boolean
  /** A text on a small badge at the icon's corner. */
  badgeLabel?: string
  style?: StyleProp<ViewStyle>
}

/**
 * A string is the single path of a glyph, a list holds shapes with colours of their own, and no
 * shapes means they load later.
 */
type Drawing = { width: number; height: number; shapes?: string | readonly Shape[] }

/** Every icon with its natural size. Those without shapes load when first shown. */
const all = new Map<string | undefined, Drawing>([
  ...Object.entries({ ...drawings, ...lateBoxes }),
  ...Object.entries(glyphs).map(([name, path]) => [name, { width: 20, height: 20, shapes: path }] as const),
  ...lateGlyphNames.map((name) => [name, { width: 20, height: 20 }] as const),
])

/**
 * Takes undefined as well, which is no key of the map, so an optional name can be tested directly.
 */
export const isIconName = (name: string | undefined): name is IconName => all.has(name)

/**
 * Works out a missing side from the natural ratio. A drawing of 153 by 24 asked for a width of 102
 * gets a height of 16; asked for a height of 48 it gets a width of 306. '100%' can't be divided,
 * so it is used for the missing side too. When both sides are given they are taken as they are,
 * and with neither the natural size holds.
 */
function measure(drawing: { width: number; height: number }, width?: Size, height?: Size) {
  const ratio = drawing.width / drawing.height
  if (width !== undefined) return [width, height ?? (width === '100%' ? width : width / ratio)] as const
  if (height !== undefined) return [height === '100%' ? height : height * ratio, height] as const
  return [drawing.width, drawing.height] as const
}

export function Icon({
  name,
  iconWidth,
  iconHeight,
  width = iconWidth,
  height = iconHeight,
  color,
  viewBox,
  stretched = false,
  onPress,
  hitSlop = 12,
  disabled,
  badgeLabel,
  style,
  ...props
}: IconProps) {
  const drawing = all.get(name)
  if (!drawing) return null
  const [w, h] = measure(drawing, width, height)
  // Glyphs, loaded or late, are drawn in a space of 256 by 256 although their natural size is 20.
  // Other drawings use their own size as the space, so `Visa` gets '0 0 48 32'.
  const plain = typeof drawing.shapes === 'string' || (!drawing.shapes && !(name in lateBoxes))
  const box = viewBox ?? (plain ? '0 0 256 256' : `0 0 ${drawing.width} ${drawing.height}`)

  const content = (
    <>
      {drawing.shapes ? (
        <Canvas
          width={w}
          height={h}
          viewBox={box}
          stretched={stretched}
          shapes={paint(drawing.shapes, color)}
        />
      ) : (
        <LateCanvas name={name} width={w} height={h} viewBox={box} stretched={stretched} color={color} />
      )}
      {badgeLabel ? (
        // The control's own name tells it.
        <View
          aria-hidden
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
  // The caller's style comes last, so it can resize the frame; the canvas keeps the measured
  // sides.
  const frame = [{ width: w, height: h }, style]
  if (!onPress) {
    // A label makes the view an image to screen readers. Without one it gets no role, unless the
    // props bring their own.
    const label = props.accessibilityLabel
    return (
      <View accessibilityRole={label ? 'image' : undefined} {...props} style={frame}>
        {content}
      </View>
    )
  }
  // The fixed props follow the spread ones, so these can change the role but not the handler or
  // the style. Disabled beats pressed: the opacity is then 0.4, not 0.6.
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      onPress={onPress}
      hitSlop={hitSlop}
      disabled={disabled}
      style={({ pressed }) => [frame, { opacity: disabled ? 0.4 : pressed ? 0.6 : 1 }]}
    >
      <PressMargin slop={hitSlop} />
      {content}
    </Pressable>
  )
}
