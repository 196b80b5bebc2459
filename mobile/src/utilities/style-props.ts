import type { DimensionValue, ViewStyle } from 'react-native'

import type { columnWidths, SpacingToken, SpacingValue } from '../tokens/spacing'

type Length = DimensionValue

type SpacingSide = '' | 'Top' | 'Bottom' | 'Left' | 'Right' | 'Start' | 'End' | 'Horizontal' | 'Vertical'

/** The short layout properties of `View`. */
export type StyleProps = {
  row?: boolean
  wrap?: boolean
  noWrap?: boolean
  flex?: boolean
  flexG?: boolean
  flexS?: boolean
  flexBasis?: Length
  center?: boolean
  centerH?: boolean
  centerV?: boolean
  alignItems?: ViewStyle['alignItems']
  alignContent?: ViewStyle['alignContent']
  justifyContent?: ViewStyle['justifyContent']
  fullWidth?: boolean
  /** The content of a page: as wide as there is room, up to the width of that name, and in the middle. */
  column?: keyof typeof columnWidths
  gap?: SpacingToken
  rowGap?: SpacingToken
  columnGap?: SpacingToken
  width?: Length
  height?: Length
  minWidth?: Length
  minHeight?: Length
  maxWidth?: Length
  maxHeight?: Length
  absolute?: boolean
  top?: Length
  bottom?: Length
  left?: Length
  right?: Length
  zIndex?: number
  overflow?: 'hidden' | 'visible'
  bgColor?: string
  borderRadius?: number
  borderWidth?: number
} & { [Side in SpacingSide as `margin${Side}` | `padding${Side}`]?: SpacingValue }

const sides = ['', 'Top', 'Bottom', 'Left', 'Right', 'Start', 'End', 'Horizontal', 'Vertical']

const names = new Set([
  ...['row', 'wrap', 'noWrap', 'flex', 'flexG', 'flexS', 'flexBasis', 'center', 'centerH', 'centerV'],
  ...[
    'alignItems',
    'alignContent',
    'justifyContent',
    'fullWidth',
    'width',
    'height',
    'minWidth',
    'minHeight',
  ],
  ...['maxWidth', 'maxHeight', 'absolute', 'top', 'bottom', 'left', 'right', 'zIndex', 'overflow', 'bgColor'],
  ...['column', 'gap', 'rowGap', 'columnGap'],
  ...['borderRadius', 'borderWidth', ...sides.map((side) => `margin${side}`)],
  ...sides.map((side) => `padding${side}`),
])

/** The short layout properties among `properties`. */
export function getStyleProps(properties: object): StyleProps {
  const picked: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(properties)) if (names.has(name)) picked[name] = value
  return picked
}

/** The properties of `b` whose names `a` does not have. */
export function getRemainingProperties<B extends object>(a: object, b: B): Partial<B> {
  const rest: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(b)) if (!Object.hasOwn(a, name)) rest[name] = value
  return rest as Partial<B>
}
