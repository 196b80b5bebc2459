import { colours } from '../../../tokens/colours'
import { Canvas } from '../../icon/parts/canvas'
import { View } from '../../view/view'
import { CUTOUT_SIZE, VOUCHER_HEIGHT } from '../measures'

export type CutoutProps = { side: 'left' | 'right'; borderWidth: number; borderColor: string }

/** The strip from `inset` to the inner edge, without a round bite of `radius` around a point just outside. */
function strip(inset: number, radius: number) {
  const middle = VOUCHER_HEIGHT / 2
  const reach = Math.sqrt(radius ** 2 - (inset + 1) ** 2)
  return [
    `M${inset} ${inset}H${CUTOUT_SIZE}V${VOUCHER_HEIGHT - inset}H${inset}V${middle + reach}`,
    `A${radius} ${radius} 0 0 0 ${inset} ${middle - reach}Z`,
  ].join('')
}

/** One side of a ticket. What lies behind it shows through its notch. */
export const Cutout = ({ side, borderWidth, borderColor }: CutoutProps) => (
  <View
    absolute
    top={0}
    {...{ [side]: 0 }}
    style={[{ pointerEvents: 'none' }, side === 'right' && { transform: [{ scaleX: -1 }] }]}
  >
    <Canvas
      width={CUTOUT_SIZE}
      height={VOUCHER_HEIGHT}
      viewBox={`0 0 ${CUTOUT_SIZE} ${VOUCHER_HEIGHT}`}
      shapes={[
        { d: strip(0, CUTOUT_SIZE - borderWidth), fill: borderColor },
        { d: strip(borderWidth, CUTOUT_SIZE), fill: colours.neutral.white.value },
      ]}
    />
  </View>
)
