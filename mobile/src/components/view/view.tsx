import type { ComponentRef, ReactNode, Ref } from 'react'
import { View as PlatformView, type ViewProps as PlatformViewProps, type ViewStyle } from 'react-native'

import { accessibility } from '../../utilities/accessibility'
import { boxStyle } from '../../utilities/box-style'
import { getRemainingProperties, getStyleProps, type StyleProps } from '../../utilities/style-props'

export type ViewProps = PlatformViewProps &
  StyleProps & {
    borderColor?: string
    borderBottomWidth?: number
    alignSelf?: ViewStyle['alignSelf']
    children?: ReactNode
    ref?: Ref<ComponentRef<typeof PlatformView>>
  }

/** A box that takes its common style settings as short properties. The caller's `style` wins over them. */
export function View({ borderColor, borderBottomWidth, alignSelf, style, ...props }: ViewProps) {
  const short = getStyleProps(props)
  const box = boxStyle(short, { borderColor, borderBottomWidth, alignSelf })
  return (
    <PlatformView
      {...accessibility(getRemainingProperties(short, props))}
      style={style ? [box, style] : box}
    />
  )
}
