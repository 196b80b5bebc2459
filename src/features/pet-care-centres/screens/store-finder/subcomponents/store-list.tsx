import { memo, useDeferredValue } from 'react'
import { StyleSheet } from 'react-native'

import { colours, spacing, View } from '@/components/design-system'
import { StoreFinderCard } from '@/features/pet-care-centres/components/store-finder-card/store-finder-card'
import type { FoundCentre } from '@/features/pet-care-centres/pet-care-centres-api'

/** However many centres were found, the press that asked for them is answered at once, with the first ones. */
export const StoreList = memo(function StoreList({ stores }: { stores: readonly FoundCentre[] }) {
  const isNew = useDeferredValue<typeof stores | null>(stores, null) !== stores
  return (isNew ? stores.slice(0, 5) : stores).map((centre, index) => (
    <View key={centre.locationId} style={styles.card} testID="store-finder-card">
      <StoreFinderCard storeFinderItem={centre} position={index + 1} />
    </View>
  ))
})

const styles = StyleSheet.create({
  card: {
    padding: spacing.lg,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colours.neutral.smoke.value,
    backgroundColor: colours.neutral.white.value,
  },
})
