import { isValidElement } from 'react'
import type { ViewStyle } from 'react-native'

import {
  animationStyles,
  durations,
  type AnimationPresetName,
  type AnimationSpeed,
} from '../../tokens/animation'
import { spacing as scale, type SpacingToken } from '../../tokens/spacing'
import { flattenChildren } from '../../utilities/flatten-children'
import { AnimatedView } from '../animated-view/animated-view'
import { View, type ViewProps } from '../view/view'

export type StackProps = ViewProps & {
  /** The gap between neighbours. */
  spacing?: SpacingToken
  horizontal?: boolean
  /** The child at this position, counted from 1, takes all free space after it. */
  splitAfter?: number
  animationPreset?: AnimationPresetName | 'none'
  /** The step between the children's animations. */
  animationSpeed?: AnimationSpeed | 'none'
}

/** Sets its children in a column or a row with equal gaps. Bare texts are dropped and fragments flattened. */
export function Stack({
  spacing = 'zero',
  horizontal = false,
  splitAfter,
  animationPreset = 'none',
  animationSpeed = 'none',
  children,
  ...props
}: StackProps) {
  const { flex, flexS, flexG } = props
  const animated = animationPreset !== 'none' || animationSpeed !== 'none'
  const preset = animationPreset === 'none' ? undefined : animationStyles[animationPreset]
  const step = animationSpeed === 'none' ? 0 : durations[animationSpeed]

  // The first child gets no style: in a row of an icon and a text, only the text shrinks.
  const later: ViewStyle = {
    [horizontal ? 'marginLeft' : 'marginTop']: scale[spacing],
    ...(flex && { flex: 1 }),
    ...(flexS && { flexShrink: 1 }),
    ...(flexG && { flexGrow: 1 }),
  }
  const split: ViewStyle = { ...later, [horizontal ? 'marginRight' : 'marginBottom']: 'auto' }
  const room = splitAfter ? { [horizontal ? 'width' : 'height']: '100%' } : undefined

  return (
    <View row={horizontal} noWrap testID="stack" {...room} {...props}>
      {flattenChildren(children)
        .filter((child) => isValidElement(child))
        .map((child, index) => {
          const number = index + 1
          const style = index === 0 ? undefined : number === splitAfter ? split : later
          const key = `${child.key ?? ''}${number}`
          const testID = `stack-child-${number}`
          return animated ? (
            <AnimatedView key={key} testID={testID} style={style} {...preset} delay={index * step}>
              {child}
            </AnimatedView>
          ) : (
            <View key={key} testID={testID} style={style}>
              {child}
            </View>
          )
        })}
    </View>
  )
}
