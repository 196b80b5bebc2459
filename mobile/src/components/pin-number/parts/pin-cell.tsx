import { colours } from '../../../tokens/colours'
import { Text } from '../../text/text'
import { View } from '../../view/view'

type PinCellProps = { digit: string | undefined; shown: boolean }

export function PinCell({ digit, shown }: PinCellProps) {
  if (digit && shown) {
    return (
      <Text variant="subheading" allowFontScaling={false} style={{ width: 12, textAlign: 'center' }}>
        {digit}
      </Text>
    )
  }
  return digit ? (
    <View width={12} height={12} borderRadius={6} bgColor="black" />
  ) : (
    <View
      width={12}
      height={12}
      borderRadius={6}
      borderWidth={1}
      borderColor={colours.brand.dark.value}
      testID="pinNumber_hollow_circle"
    />
  )
}
