import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { Text, type TextVariant } from '../text/text'
import { View } from '../view/view'

export type LocationPinProps = {
  /** The number in the pin's head. */
  count?: number | undefined
  pinColour?: string | undefined
  pinSize?: number | undefined
  textColour?: string | undefined
  textVariant?: TextVariant | undefined
}

/** A place on a map. */
export function LocationPin({
  count,
  pinColour = colours.brand.base.value,
  pinSize = 24,
  textColour = colours.neutral.white.value,
  textVariant = 'legal',
}: LocationPinProps) {
  const width = Math.floor(pinSize * 0.75)
  return (
    <View width={width} height={pinSize} alignItems="center">
      <Icon
        name="LocationMarkerPinFill"
        width={pinSize}
        height={pinSize}
        color={pinColour}
        testID="location-pin"
      />
      {count ? (
        // Covers the hole in the pin's head.
        <View
          absolute
          top={pinSize * 0.24}
          width={pinSize * 0.32}
          height={pinSize * 0.32}
          borderRadius={pinSize}
          bgColor={pinColour}
        />
      ) : null}
      {count ? (
        <Text
          variant={textVariant}
          bold
          color={textColour}
          textAlign="center"
          allowFontScaling={false}
          testID="location-pin-count"
          // The middle of the line lies in the middle of the pin's head.
          style={{ position: 'absolute', left: 0, right: 0, top: pinSize * -0.1, lineHeight: pinSize }}
        >
          {count}
        </Text>
      ) : null}
    </View>
  )
}
