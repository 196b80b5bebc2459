import { colours } from '../../tokens/colours'
import { Text } from '../text/text'
import { View } from '../view/view'

export type OpeningTimesProps = {
  openingTimes?: readonly { day: string; displayTime: string }[] | undefined
}

/** When a place is open, day by day. */
export const OpeningTimes = ({ openingTimes }: OpeningTimesProps) =>
  openingTimes?.map(({ day, displayTime }) => (
    <View
      key={day}
      row
      accessible
      justifyContent="space-between"
      marginTop="sm"
      paddingBottom="sm"
      borderColor={colours.neutral.smoke.value}
      borderBottomWidth={1}
      gap="md"
    >
      <Text style={{ flexShrink: 1 }}>{day}</Text>
      <Text>{displayTime}</Text>
    </View>
  ))
