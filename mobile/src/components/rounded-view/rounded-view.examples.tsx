import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Text } from '../text/text'
import { RoundedView, type CurvePosition } from './rounded-view'

const positions: CurvePosition[] = ['top', 'bottom', 'left', 'right']

export default positions.map((curvePosition) => ({
  name: curvePosition,
  element: (
    <RoundedView
      curvePosition={curvePosition}
      style={{ backgroundColor: colours.brand.dark.value, padding: spacing.lg, minHeight: 120 }}
    >
      <Text color={colours.neutral.white.value}>Members save on every order.</Text>
    </RoundedView>
  ),
}))
