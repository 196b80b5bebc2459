import { useWindowDimensions, type ViewStyle } from 'react-native'

import { spacing as scale, type SpacingToken } from '../../tokens/spacing'
import { flattenChildren } from '../../utilities/flatten-children'
import { View, type ViewProps } from '../view/view'

export type SwitcherProps = ViewProps & {
  spacing: SpacingToken
  /** The window width from which the children stand side by side. */
  breakpoint: number
}

/** Lays two children side by side, or one above the other in a narrow window. */
export function Switcher({ children, spacing, breakpoint, style, ...props }: SwitcherProps) {
  const stacked = useWindowDimensions().width < breakpoint
  const half = scale[spacing] / 2
  const first: ViewStyle = stacked ? { marginBottom: half } : { paddingRight: half, width: '50%' }
  const later: ViewStyle = stacked ? { marginTop: half } : { paddingLeft: half, width: '50%' }
  return (
    <View
      testID="switcher-container"
      style={[{ flexDirection: stacked ? 'column' : 'row' }, style]}
      {...props}
    >
      {flattenChildren(children).map((child, index) => (
        <View key={index} testID={`switcher-child-${index}`} style={index === 0 ? first : later}>
          {child}
        </View>
      ))}
    </View>
  )
}
