import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, type ScrollViewInstance } from 'react-native'

import { Button, colours, columnOf, SearchBar, spacing, Tabs, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'
import { hasMaps } from '@/platform/map'

import { useStoreFinder } from './hooks/use-store-finder'
import { StoreFinderFilters } from './subcomponents/store-finder-filters'
import { StoreFinderMap } from './subcomponents/store-finder-map'
import { StoreList } from './subcomponents/store-list'

/** Finds stores, vet practices and grooming salons near a place. */
export function StoreFinder({ route }: { route: RouteOf<'StoreFinder'> }) {
  const { t } = useTranslation()
  const finder = useStoreFinder(route.params?.initialFilters)
  const { data, filters, location, selectedTab } = finder
  const scroller = useRef<ScrollViewInstance>(null)
  useEffect(() => {
    if (selectedTab === 'map') scroller.current?.scrollToEnd()
  }, [selectedTab])

  const results = () => {
    if (!filters.retail && !filters.vets && !filters.groom)
      return (
        <Text variant="legal" color={colours.error.base.value}>
          {t('StoreFinder.filterRequired')}
        </Text>
      )
    if (!data?.petCareCentres.length) return null
    return (
      <>
        {hasMaps ? (
          <Tabs
            accessibilityLabel={t('StoreFinder.A11y.tabsLabel')}
            options={[
              { id: 'list', label: t('StoreFinder.listTabLabel') },
              { id: 'map', label: t('StoreFinder.mapTabLabel') },
            ]}
            selectedTab={selectedTab}
            selectedTabTextColor={colours.brand.hover.value}
            onTabPress={finder.setSelectedTab}
          />
        ) : null}
        {selectedTab === 'map' ? (
          <StoreFinderMap stores={data.petCareCentres} />
        ) : (
          <StoreList stores={data.petCareCentres} />
        )}
      </>
    )
  }

  return (
    <ScrollView
      ref={scroller}
      style={styles.screen}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.column, { paddingBottom: spacing.xxl }]}
      testID="store-finder"
    >
      <Text type="brand" variant="heading_2" accessibilityRole="header">
        {t('StoreFinder.heading')}
      </Text>
      {data ? null : <Text>{t('StoreFinder.subheading')}</Text>}
      <SearchBar
        value={location}
        placeholder={t('StoreFinder.locationPlaceholder')}
        errorText={finder.emptyBecauseOf === 'place' ? t('StoreFinder.noResults') : ''}
        loading={finder.isLocating}
        onChangeText={finder.setLocation}
        onClearPress={finder.clearLocation}
        onLocationPress={() => void finder.onLocationPress()}
        onSubmitEditing={finder.onSearchPress}
      />
      <Button
        label={t('StoreFinder.searchButton')}
        loading={finder.isLoading}
        onPress={finder.onSearchPress}
      />
      {data ? <StoreFinderFilters filters={filters} toggleFilter={finder.toggleFilter} /> : null}
      {finder.emptyBecauseOf === 'filters' ? (
        <Text role="alert">{t('StoreFinder.noResultsAfterFilter', { location })}</Text>
      ) : null}
      {results()}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.neutral.white.value },
  column: {
    ...columnOf('page'),
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.xxl,
    gap: spacing.lg,
  },
})
