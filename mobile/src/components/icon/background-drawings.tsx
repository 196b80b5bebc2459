/*
 * Wraps single drawings of `Icon` as components of their own, so a caller needs no icon name.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { Icon, type IconName, type IconProps } from './icon'

type DrawingProps = Omit<IconProps, 'name'>

/**
 * The name comes after the spread props, so nothing passed in can swap the drawing.
 */
const drawing = (name: IconName) => (props: DrawingProps) => <Icon {...props} name={name} />

export const BackgroundCurve0Deg = drawing('BackgroundCurve0Deg')
export const BackgroundCurve90Deg = drawing('BackgroundCurve90Deg')
export const BackgroundCurve180Deg = drawing('BackgroundCurve180Deg')
export const BackgroundCurve270Deg = drawing('BackgroundCurve270Deg')
export const PawprintWithLogo = drawing('PawprintWithLogo')
export const ProductHighlightBackground = drawing('ProductHighlightBackground')

/**
 * `width` and `height` size the frame through its style, because `Icon` itself takes numbers or
 * '100%' but no other percentage. The drawing is told to fill that frame. A caller's `style` comes
 * last and can replace the size and the scaling.
 */
type SymmetricalCurveProps = {
  fill?: string
  width?: number | '100%' | `${number}%`
  height?: number | '100%' | `${number}%`
  scale?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A soft round shape behind a tile. */
export const BackgroundCurveSymmetrical = ({
  fill,
  width = '100%',
  height = '100%',
  scale = 1,
  ...props
}: SymmetricalCurveProps) => (
  <Icon
    name="BackgroundCurveSymmetrical"
    color={fill}
    width="100%"
    height="100%"
    {...props}
    style={[{ width, height, transform: [{ scale }] }, props.style]}
  />
)
