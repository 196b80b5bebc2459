import type { ViewStyle } from 'react-native'

import { columnOf, toLength, type columnWidths, type SpacingValue } from '../tokens/spacing'
import type { StyleProps } from './style-props'

const flags: Record<string, ViewStyle> = {
  row: { flexDirection: 'row' },
  wrap: { flexWrap: 'wrap' },
  noWrap: { flexWrap: 'nowrap' },
  flex: { flex: 1 },
  flexG: { flexGrow: 1 },
  flexS: { flexShrink: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
  fullWidth: { width: '100%' },
  absolute: { position: 'absolute' },
}

/** Turns the short layout properties into a style, beside those that are styles already. */
export function boxStyle(props: StyleProps, more: ViewStyle): ViewStyle {
  const style: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(more)) if (value !== undefined) style[name] = value
  for (const [name, value] of Object.entries(props)) {
    if (value === undefined || value === null) continue
    if (name in flags) {
      if (value) Object.assign(style, flags[name])
    } else if (name === 'centerH' || name === 'centerV') {
      if (value)
        style[(name === 'centerH') === Boolean(props.row) ? 'justifyContent' : 'alignItems'] = 'center'
    } else if (name === 'bgColor') style.backgroundColor = value
    else if (name === 'column') Object.assign(style, columnOf(value as keyof typeof columnWidths))
    else if (/^(margin|padding)|gap$/i.test(name)) style[name] = toLength(value as SpacingValue)
    else style[name] = value
  }
  return style
}
