import { useState } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { spacing } from '../../tokens/spacing'
import { Icon } from '../icon/icon'
import { View, type ViewProps } from '../view/view'

export type CurvePosition = 'top' | 'right' | 'bottom' | 'left'

export type RoundedViewProps = ViewProps & {
  curvePosition?: CurvePosition
  /** The outer box. */
  containerStyle?: StyleProp<ViewStyle>
  /** The coloured area. */
  innerContainerStyle?: StyleProp<ViewStyle>
}

const curves = {
  top: { name: 'BackgroundCurve0Deg', width: 375, height: 48 },
  right: { name: 'BackgroundCurve90Deg', width: 49, height: 376 },
  bottom: { name: 'BackgroundCurve180Deg', width: 375, height: 48 },
  left: { name: 'BackgroundCurve270Deg', width: 49, height: 376 },
} as const

/** In a large window the curve only gets flatter. */
const highestCurve = 100

/** A coloured area that begins or ends in a soft curve. Its colour is the background of `style`. */
export function RoundedView({
  curvePosition = 'top',
  style,
  containerStyle,
  innerContainerStyle,
  children,
  ...props
}: RoundedViewProps) {
  const { backgroundColor } = StyleSheet.flatten(style) ?? {}
  const colour = typeof backgroundColor === 'string' ? backgroundColor : 'transparent'
  const lying = curvePosition === 'top' || curvePosition === 'bottom'
  const { name, width, height } = curves[curvePosition]

  // An upright curve is as high as the content, and its width follows from that.
  const [contentHeight, setContentHeight] = useState(0)
  const curve = (
    <View
      style={[
        lying
          ? { width: '100%', aspectRatio: width / height, maxHeight: highestCurve }
          : { width: (contentHeight * width) / height },
        // Over the edge of the coloured area, so that no seam shows.
        { [curvePosition]: StyleSheet.hairlineWidth * 2 },
      ]}
    >
      <Icon
        name={name}
        stretched
        width="100%"
        height="100%"
        viewBox={`0 0 ${width} ${height}`}
        color={colour}
        style={{ position: 'absolute' }}
        testID="rounded-view-icon"
      />
    </View>
  )
  const curveFirst = curvePosition === 'top' || curvePosition === 'left'

  return (
    <View
      {...props}
      testID="rounded-view-container"
      style={[containerStyle, { backgroundColor: 'transparent', flexDirection: lying ? 'column' : 'row' }]}
    >
      {curveFirst ? curve : null}
      <View
        onLayout={lying ? undefined : ({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        style={[
          { backgroundColor: colour, paddingTop: spacing.jumbo },
          lying ? null : { flex: 1 },
          innerContainerStyle,
        ]}
      >
        <View style={style} testID="rounded-view-content-container">
          {children}
        </View>
      </View>
      {curveFirst ? null : curve}
    </View>
  )
}
