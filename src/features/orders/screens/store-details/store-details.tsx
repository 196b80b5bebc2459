import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { StoreCard, View } from '@/components/design-system'
import { groupOpeningTimes } from '@/features/pet-care-centres/group-opening-times'
import { useTranslation } from '@/i18n/use-translation'

import { useStoreDetails, type StoreDetailsPayload } from './use-store-details'

const nothing = () => undefined

/** The store where an order is collected. */
export function StoreDetails({ payload }: { payload: StoreDetailsPayload }) {
  const { t } = useTranslation()
  const { store } = useStoreDetails(payload)
  return (
    <BottomSheet
      id="store-details-sheet"
      header={{ title: t('Orders.StoreDetails.storeDetails'), fontWeight: 'bold' }}
    >
      <ScrollView>
        {store ? (
          <View paddingHorizontal="xl" paddingBottom="xxl">
            <StoreCard
              key={store.locationId}
              name={store.name}
              address={store.address}
              geolocation={store.geolocation}
              openingTimes={groupOpeningTimes(store.retail?.openingTimes)}
              phoneNumber={store.retail?.contactNumber}
              availability="none"
              distance=""
              isSelectable={false}
              canShowCollectionDetails={false}
              expanded
              onCardPress={nothing}
              onShowDetailsPress={nothing}
            />
          </View>
        ) : null}
      </ScrollView>
    </BottomSheet>
  )
}
