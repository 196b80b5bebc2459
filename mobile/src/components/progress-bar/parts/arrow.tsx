import { colours } from '../../../tokens/colours'
import { View } from '../../view/view'

const Tip = ({ length, left, colour }: { length: number; left: number; colour: string }) => (
  <View
    absolute
    left={left}
    top={-4}
    style={{
      borderTopWidth: 6,
      borderBottomWidth: 6,
      borderLeftWidth: length,
      borderTopColor: 'transparent',
      borderBottomColor: 'transparent',
      borderLeftColor: colour,
    }}
  />
)

/** The pointed end of the filled part, set off from the track by a white edge. */
export const Arrow = () => (
  <>
    <Tip length={12} left={8} colour={colours.neutral.white.value} />
    <Tip length={16} left={0} colour={colours.brand.base.value} />
  </>
)
