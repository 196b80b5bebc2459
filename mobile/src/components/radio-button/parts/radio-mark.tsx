import { colours } from '../../../tokens/colours'
import { View } from '../../view/view'

type RadioMarkProps = {
  selected: boolean
  disabled?: boolean
  selectionColor?: string
  testID?: string
}

/** The circle of a radio. On a card that is itself the radio it stands alone. */
export const RadioMark = ({
  selected,
  disabled = false,
  selectionColor = colours.brand.base.value,
  testID,
}: RadioMarkProps) => (
  <View
    center
    width={24}
    height={24}
    borderRadius={12}
    borderWidth={2}
    borderColor={disabled ? colours.neutral.smoke.value : colours.brand.dark.value}
    testID={testID}
  >
    <View
      width={12}
      height={12}
      borderRadius={6}
      bgColor={selected ? selectionColor : 'transparent'}
      testID="radioButtonInner"
    />
  </View>
)
