import { colours } from '../../../tokens/colours'
import { View } from '../../view/view'

export const radioDimensions = 24

type RadioDotProps = { selected: boolean; disabled: boolean }

/** The circle of an option, with its dot while it is selected. */
export function RadioDot({ selected, disabled }: RadioDotProps) {
  const colour = selected && !disabled ? colours.brand.base.value : colours.neutral.silver.value
  return (
    <View
      center
      width={radioDimensions}
      height={radioDimensions}
      borderRadius={radioDimensions / 2}
      borderWidth={1}
      borderColor={colour}
      marginRight="md"
    >
      <View width={16} height={16} borderRadius={8} bgColor={selected ? colour : 'transparent'} />
    </View>
  )
}
