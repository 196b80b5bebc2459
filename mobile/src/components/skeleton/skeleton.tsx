/*
 * Draws a pulsing placeholder while something loads, and the children once `isLoading` is false.
 * The layout is a tree of boxes, which a recursive component turns into views inside one animated
 * wrapper, so they all fade together on a single opacity value. The placeholder is mounted only
 * while loading, and its effect stops the loop when it goes.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { Animated, Easing, Platform, View, type DimensionValue, type ViewStyle } from 'react-native'

import { useReducedMotion } from '../../hooks/use-reduced-motion'
import { colours } from '../../tokens/colours'

/** One box of a placeholder layout. A box without children is a grey bar. */
export type SkeletonBox = Omit<ViewStyle, 'width' | 'height'> & {
  key?: string
  testID?: string
  width?: DimensionValue
  height?: DimensionValue
  children?: SkeletonBox[]
}

export type SkeletonProps = {
  isLoading: boolean
  layout: SkeletonBox[]
  /** Frame of both the placeholder and what follows it. */
  containerStyle?: ViewStyle
  children?: ReactNode
}

/**
 * What is left after `key`, `testID` and `children` is used as style and comes after the grey
 * defaults, so a box can override its colour and radius.
 */
const Boxes = ({ boxes }: { boxes: SkeletonBox[] }) =>
  boxes.map(({ key, testID, children, ...style }, index) => (
    <View
      key={key ?? index}
      testID={testID}
      style={[children ? null : { backgroundColor: '#ECEAE7', borderRadius: 8 }, style]}
    >
      {children ? <Boxes boxes={children} /> : null}
    </View>
  ))

function Placeholder({ layout }: { layout: SkeletonBox[] }) {
  const reducedMotion = useReducedMotion()
  // The lazy initialiser makes the value once, so that re-renders keep the one the running loop is
  // bound to.
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    if (reducedMotion) return undefined
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
      })
    // One round goes to 0.5 and back to 1 in 1400 ms. It ends where it began, so the loop repeats
    // without a jump.
    const pulse = Animated.loop(Animated.sequence([fade(0.5), fade(1)]))
    pulse.start()
    return () => pulse.stop()
  }, [opacity, reducedMotion])
  return (
    <Animated.View
      testID="skeleton"
      role="progressbar"
      aria-busy
      accessibilityLabel="Loading"
      style={{ opacity, flexGrow: 1 }}
    >
      <Boxes boxes={layout} />
    </Animated.View>
  )
}

/** Grey boxes in the shape of what is on its way, then the thing itself. */
export function Skeleton({ isLoading, layout, containerStyle, children }: SkeletonProps) {
  return (
    <View style={[{ backgroundColor: colours.neutral.white.value }, containerStyle]}>
      {isLoading ? <Placeholder layout={layout} /> : children}
    </View>
  )
}
