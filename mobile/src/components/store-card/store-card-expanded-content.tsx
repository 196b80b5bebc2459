/*
 * Lays out the opened part of a store card, from the map down to what to expect at the store. It
 * only renders: the formatted address, opening rows, spoken label and map handler come ready from
 * `useStoreCard`, the rest from the card's own props. The map, phone number and opening times drop
 * out when their data is missing. The button that opens maps sits in the map's frame and goes with
 * it.
 */
import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { PhoneNumber } from '../phone-number/phone-number'
import { Text } from '../text/text'
import { View } from '../view/view'
import type { useStoreCard } from './hooks/use-store-card'
import type { StoreCardProps } from './types'

/**
 * Reusing the hook's return type means that a field added there becomes a required prop here.
 * `handleOnCardPress` is left out because choosing belongs to the card itself. The rows in
 * `openingRows` are keyed by `day`, so each day text may occur only once.
 */
export type StoreCardExpandedContentProps = Pick<
  StoreCardProps,
  'address' | 'name' | 'phoneNumber' | 'translationStrings' | 'MapViewComponent'
> &
  Omit<ReturnType<typeof useStoreCard>, 'handleOnCardPress'>

/** Where a store is, when it is open and how to collect from it. */
export const StoreCardExpandedContent = ({
  address,
  addressFormatted,
  handleOpenMapsPress,
  latitude,
  longitude,
  name,
  openingRows,
  openingTimesLabel,
  phoneNumber,
  translationStrings: words,
  MapViewComponent,
}: StoreCardExpandedContentProps) => (
  <View paddingHorizontal="xl" paddingBottom="xl" gap="xxl">
    {MapViewComponent ? (
      <View height={120} borderRadius={4} overflow="hidden">
        <MapViewComponent
          testID="store-card-map"
          style={StyleSheet.absoluteFill}
          latitude={latitude}
          longitude={longitude}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Open maps, ${name}`}
          hitSlop={12}
          onPress={handleOpenMapsPress}
          testID="store-card-open-maps-button"
          style={({ pressed }) => [styles.openMaps, pressed && { opacity: 0.7 }]}
        >
          <Text variant="legal" bold color={colours.brand.hover.value}>
            Open maps
          </Text>
        </Pressable>
      </View>
    ) : null}
    <View row justifyContent="space-between" gap="lg">
      <Text variant="caption" testID="store-card-address" style={{ flexShrink: 1 }}>
        {addressFormatted}
      </Text>
      <Text variant="caption" testID="store-card-postcode">
        {address.postcode}
      </Text>
    </View>
    {phoneNumber ? (
      <PhoneNumber
        phoneNumber={phoneNumber}
        icon="CallOutline"
        testID="store-card-phone-number"
        translationStrings={words}
      />
    ) : null}
    {openingRows.length ? (
      <View accessible accessibilityRole="text" accessibilityLabel={openingTimesLabel} gap="sm">
        {openingRows.map(({ day, hours }) => (
          <View key={day} row justifyContent="space-between" gap="lg">
            <Text variant="legal">{day}</Text>
            <Text variant="legal">{hours}</Text>
          </View>
        ))}
      </View>
    ) : null}
    <View gap="sm">
      <Text variant="legal" bold>
        {words.whatToExpectSectionTitle}
      </Text>
      <Text variant="legal" medium testID="store-card-what-to-expect-in-store">
        {words.whatToExpectSectionBody}
      </Text>
    </View>
  </View>
)

/**
 * The button lies over the map's lower left corner, and `zIndex` keeps it above the map. Only the
 * corner that points into the map is rounded here; the frame around both clips the outer one.
 */
const styles = StyleSheet.create({
  openMaps: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    zIndex: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopRightRadius: 4,
    backgroundColor: colours.neutral.white.value,
  },
})
