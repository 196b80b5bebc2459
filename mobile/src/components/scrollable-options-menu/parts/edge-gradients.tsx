import { LinearGradient } from 'expo-linear-gradient'

import { View } from '../../view/view'

type EdgeGradientsProps = { colour: string; left: boolean; right: boolean }

const across = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 }, style: { width: '10%' } } as const

/** Fades the options out towards the edges that hide more of them. */
export const EdgeGradients = ({ colour, left, right }: EdgeGradientsProps) => (
  <View
    absolute
    row
    fullWidth
    height="100%"
    zIndex={1}
    style={{ pointerEvents: 'none' }}
    testID="scrollable-options-menu-gradient-container"
  >
    {left ? (
      <LinearGradient
        {...across}
        colors={[`${colour}FF`, `${colour}00`]}
        testID="scrollable-options-menu-left-gradient"
      />
    ) : null}
    <View flex />
    {right ? (
      <LinearGradient
        {...across}
        colors={[`${colour}00`, `${colour}FF`]}
        testID="scrollable-options-menu-right-gradient"
      />
    ) : null}
  </View>
)
