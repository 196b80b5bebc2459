import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import type { OpeningTime, StoreOpeningStatus } from './get-store-opening-details'
import { useStoreOpenClosed } from './hooks/use-store-open-closed'

export type StoreOpenClosedProps = {
  openingTimes?: readonly OpeningTime[] | undefined
  is24Hr?: boolean | undefined
  translationStrings: Record<StoreOpeningStatus, string>
}

/** Says whether a place is open now. */
export function StoreOpenClosed(props: StoreOpenClosedProps) {
  const { openClosedConfig } = useStoreOpenClosed(props)
  return (
    <View
      row
      centerV
      alignSelf="flex-start"
      bgColor={colours.flavours['warm-grey'].value}
      borderRadius={8}
      paddingVertical="sm"
      paddingHorizontal="md"
      gap="sm"
    >
      <Icon name="ClockOutline" width={16} />
      {openClosedConfig.text ? (
        <Text bold style={{ flexShrink: 1 }}>
          {openClosedConfig.text}
        </Text>
      ) : null}
    </View>
  )
}
