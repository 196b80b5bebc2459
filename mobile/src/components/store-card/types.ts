import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type StoreCardWords = {
  preferredPetCareCentre: string
  clickAndCollectAvailableToday: string
  clickAndCollectAvailableOther: string
  outOfStockTitle: string
  clickAndCollectMissingItemsSingle: string
  clickAndCollectMissingItemsMulti: string
  whatToExpectSectionTitle: string
  whatToExpectSectionBody: string
  callAccessibilityLabel: string
  rightIconText: string
  rightIconA11yText: string
}

export type StoreMapProps = {
  latitude: number
  longitude: number
  style?: StyleProp<ViewStyle>
  testID?: string | undefined
}

export type StoreCardProps = {
  /** Every press reports it. */
  name: string
  address: { line1: string; line2?: string | null | undefined; city: string; postcode: string }
  geolocation: { latitude: number; longitude: number }
  openingTimes: readonly { day: string; opensAt: string; closesAt: string; isClosed?: boolean }[]
  distance: string
  /** How soon the basket can be collected; without it the store can't supply the basket. */
  availability?: string | undefined
  phoneNumber?: string | undefined
  selected?: boolean | undefined
  expanded?: boolean | undefined
  isSelectable?: boolean | undefined
  /** Leaves the availability out, so that it no longer matters for choosing the store. */
  hideAvailability?: boolean | undefined
  isPreferredStore?: boolean | undefined
  /** Draws the card's border and the row that opens its details. */
  canShowCollectionDetails?: boolean | undefined
  canShowStockIndicator?: boolean | undefined
  missingItems?: readonly unknown[] | undefined
  /** Offers to change the store in place of telling its distance. */
  showEditButton?: boolean | undefined
  onCardPress: (name: string) => void
  onShowDetailsPress: (name: string) => void
  onRightIconPress?: (() => void) | undefined
  MapViewComponent?: ComponentType<StoreMapProps> | undefined
  translationStrings: StoreCardWords
}
