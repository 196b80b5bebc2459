/*
 * Shows the card as a choice among four stores and as a fixed card with an edit button. The card
 * keeps no state, so two nested holders do: the outer one has the chosen name, the inner one the
 * open name. At most one card is therefore chosen and one open at a time.
 */
import { Held } from '../../example-tools/held'
import { View } from '../view/view'
import { StoreCard } from './store-card'
import type { StoreCardProps, StoreMapProps } from './types'

/**
 * Takes the `style` passed by the expanded content, which makes the box fill the map's frame. In
 * this module the name hides the built-in `Map`.
 */
const Map = ({ style, testID }: StoreMapProps) => <View bgColor="#cfe3ec" style={style} testID={testID} />

/**
 * The two callbacks are left out of the type, so that each example has to supply its own.
 */
const store: Omit<StoreCardProps, 'onCardPress' | 'onShowDetailsPress'> = {
  name: 'Bristol Cribbs',
  address: {
    line1: 'Unit 4, Cribbs Retail Park',
    line2: 'Lysander Road',
    city: 'Bristol',
    postcode: 'BS34 5UL',
  },
  geolocation: { latitude: 51.52, longitude: -2.6 },
  openingTimes: [
    { day: 'Monday - Friday', opensAt: '09:00', closesAt: '20:00' },
    { day: 'Saturday', opensAt: '09:00', closesAt: '18:00' },
  ],
  distance: '1.2 miles',
  availability: '1 hour',
  phoneNumber: '0117 496 0123',
  MapViewComponent: Map,
  translationStrings: {
    preferredPetCareCentre: 'Preferred store',
    clickAndCollectAvailableToday: 'Available in',
    clickAndCollectAvailableOther: 'Available',
    outOfStockTitle: 'Out of stock',
    clickAndCollectMissingItemsSingle: '1 of your items is out of stock',
    clickAndCollectMissingItemsMulti: '3 of your items are out of stock',
    whatToExpectSectionTitle: 'What to expect',
    whatToExpectSectionBody:
      'We’ll notify you when your order is ready. Bring your order number to the store.',
    callAccessibilityLabel: 'Call this store on 0117 496 0123',
    rightIconText: 'Edit',
    rightIconA11yText: 'Edit address details',
  },
}

/**
 * Each entry changes the base store to bring out one state: preferred, a long name, out of stock,
 * and missing items. The wording for several items already says 3, so the last entry lists three.
 */
const stores: Partial<StoreCardProps>[] = [
  { isPreferredStore: true },
  { name: 'Newcastle upon Tyne Kingston Park Retail and Leisure Centre', availability: 'Tomorrow' },
  { name: 'Bath', distance: '11.8 miles', availability: undefined },
  { name: 'Weston-super-Mare', canShowStockIndicator: true, missingItems: [1, 2, 3], availability: 'Friday' },
]

/**
 * In the second example `isSelectable` is false and availability isn't hidden, so a press on the
 * card's body does nothing. The edit button replaces the distance and also hides the availability.
 */
export default [
  {
    name: 'choosing',
    element: (
      <Held start="Bristol Cribbs">
        {(chosen, choose) => (
          <Held start="Bristol Cribbs">
            {(open, show) => (
              <View style={{ gap: 12 }}>
                {stores.map((more) => {
                  // The later spread wins even with undefined: Bath's explicit `availability:
                  // undefined` removes the base's '1 hour', which leaving the key out would keep.
                  // The name is both the key and the identity of a card, so names must differ.
                  const card = { ...store, ...more }
                  return (
                    <StoreCard
                      key={card.name}
                      {...card}
                      selected={card.name === chosen}
                      expanded={card.name === open}
                      onCardPress={choose}
                      onShowDetailsPress={(name) => show(name === open ? '' : name)}
                    />
                  )
                })}
              </View>
            )}
          </Held>
        )}
      </Held>
    ),
  },
  {
    name: 'a plan’s store',
    element: (
      <StoreCard
        {...store}
        isSelectable={false}
        showEditButton
        onCardPress={() => undefined}
        onShowDetailsPress={() => undefined}
      />
    ),
  },
]
