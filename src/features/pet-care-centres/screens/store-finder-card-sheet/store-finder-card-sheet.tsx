import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { View } from '@/components/design-system'
import { StoreFinderCard } from '@/features/pet-care-centres/components/store-finder-card/store-finder-card'
import type { FoundCentre } from '@/features/pet-care-centres/pet-care-centres-api'
import { useTranslation } from '@/i18n/use-translation'
import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

type Payload = { selectedStoreWithPosition: { store?: FoundCentre; position?: number } }

const id = 'store-finder-card-sheet'
const hide = () => {
  SheetManager.hide(id).catch(logErrorToAppInsights)
}

/** The card of the pin that was pressed on the map. */
export function StoreFinderCardSheet({ payload }: { payload: Payload }) {
  const { t } = useTranslation()
  const { store, position } = payload.selectedStoreWithPosition
  return (
    <BottomSheet
      id={id}
      header={{ title: t('StoreFinder.StoreFinderCard.storeDetails'), fontWeight: 'bold' }}
    >
      {store && position ? (
        <ScrollView>
          <View paddingHorizontal="lg" paddingBottom="xxl">
            <StoreFinderCard
              storeFinderItem={store}
              position={position}
              afterDirectionsPressed={hide}
              afterStoreDetailsPressed={hide}
            />
          </View>
        </ScrollView>
      ) : null}
    </BottomSheet>
  )
}
