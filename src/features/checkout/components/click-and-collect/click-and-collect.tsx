import {
  AnimatedView,
  animationStyles,
  Button,
  SearchBar,
  ShowMoreButton,
  Skeleton,
  Stack,
  StoreCard,
  Text,
} from '@/components/design-system'
import { groupOpeningTimes } from '@/features/pet-care-centres/group-opening-times'
import { useTranslation } from '@/i18n/use-translation'

import { clickAndCollectSkeletonLayout } from './click-and-collect-skeleton-layout'
import type { CollectionStore } from './collection-stores'
import { useClickAndCollect, type ClickAndCollectSettings } from './use-click-and-collect'

export type ClickAndCollectProps = Pick<
  ClickAndCollectSettings,
  'products' | 'basketTotal' | 'preselectedStore' | 'onSelectStore'
> & {
  displayFindAStoreTitle?: boolean | undefined
  storesSelectable?: boolean | undefined
  /** Cards tell how many of the products a store lacks. */
  canShowStockIndicator?: boolean | undefined
  /** Stores are shown, and can be chosen, whatever they have in stock. */
  hideAvailability?: boolean | undefined
  /** Counts only what is in the store already. */
  inStoreOnly?: boolean | undefined
}

/** Finds stores to collect from, and tells when each can hand over the products. */
export function ClickAndCollect({
  displayFindAStoreTitle = false,
  storesSelectable = false,
  canShowStockIndicator = false,
  hideAvailability = false,
  inStoreOnly = false,
  ...props
}: ClickAndCollectProps) {
  const { t } = useTranslation()
  const search = useClickAndCollect({ ...props, hideAvailability, inStoreOnly })
  const { preselectedStore } = props
  const isSelectable = storesSelectable || hideAvailability
  const submit = () => void search.findStoreByLocation()

  const renderStore = (store: CollectionStore, selected: boolean, onCardPress: () => void) => (
    <StoreCard
      key={store.locationId}
      name={store.name}
      address={store.address}
      geolocation={store.geolocation}
      distance={store.milesFromSearchPoint}
      availability={store.availability}
      phoneNumber={store.retailContactNumber}
      openingTimes={groupOpeningTimes(store.retailOpeningTimes)}
      missingItems={store.missingItems}
      hideAvailability={hideAvailability}
      canShowStockIndicator={canShowStockIndicator}
      isSelectable={isSelectable}
      isPreferredStore={store.locationId === search.preferredStoreId}
      selected={selected}
      expanded={store.locationId === search.expandedStore}
      onCardPress={onCardPress}
      onShowDetailsPress={() => search.handleShowDetailsPress(store.locationId)}
    />
  )

  return (
    <Stack spacing="xl">
      {displayFindAStoreTitle ? (
        <Text variant="subheading" medium role="heading">
          {t('Delivery.findAStore')}
        </Text>
      ) : null}
      <Stack spacing="md">
        <SearchBar
          value={search.enteredLocation}
          placeholder={t(
            search.previousGeolocation ? 'StoreFinder.currentLocation' : 'StoreFinder.locationPlaceholder',
          )}
          errorText={search.searchBarErrorText}
          onChangeText={search.handleLocationEntry}
          onClearPress={search.handleClearPress}
          onLocationPress={() => void search.handleLocationIconPress()}
          onSubmitEditing={submit}
        />
        <Button
          variant="outlined"
          testID="click-and-collect-store-finder-cta"
          label={t('Delivery.search')}
          accessibilityLabel={t('Delivery.A11y.searchStores')}
          loading={search.isLoading}
          onPress={submit}
        />
      </Stack>
      <Skeleton
        isLoading={search.isLoading}
        layout={clickAndCollectSkeletonLayout}
        containerStyle={{ backgroundColor: 'transparent' }}
      >
        <AnimatedView {...animationStyles.fadeIn}>
          <Stack
            spacing="lg"
            role={isSelectable ? 'radiogroup' : undefined}
            accessibilityLabel={isSelectable ? t('Delivery.findAStore') : undefined}
            testID="click-and-collect-store-cards-container"
          >
            {search.stores
              ? search.stores.map((store) =>
                  renderStore(
                    store,
                    isSelectable && store.locationId === search.selectedStore?.locationId,
                    () => search.handleCardPress(store),
                  ),
                )
              : preselectedStore && renderStore(preselectedStore, isSelectable, () => undefined)}
            <Skeleton
              isLoading={search.isLoadingMore}
              layout={clickAndCollectSkeletonLayout}
              containerStyle={{ backgroundColor: 'transparent' }}
            />
            {search.hasMore && !search.isLoadingMore ? (
              <ShowMoreButton
                variant="caption"
                translationStrings={{ showMore: t('ShowMoreList.showMore') }}
                handleShowMorePress={() => void search.showMore()}
              />
            ) : null}
          </Stack>
        </AnimatedView>
      </Skeleton>
    </Stack>
  )
}
