import { FlatList } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Alert, Button, colours, LoadingSpinner, spacing, View } from '@/components/design-system'
import { ModalHeader } from '@/navigation/headers/modal-header'

import { useFilter } from './hooks/use-filter'
import { FilterExpandableSection } from './subcomponents/filter-expandable-section'

/** Narrows the results that lie below. */
export function Filter() {
  const { t, sections, priceRange, isFetching, isSlow, error, productCount, ...actions } = useFilter()
  const { bottom } = useSafeAreaInsets()
  return (
    <View flex bgColor={colours.neutral.white.value} testID="filter-screen">
      {isSlow ? <LoadingSpinner /> : null}
      <ModalHeader title={t('Filters.title')} isBold={false} style={{ padding: spacing.mega }} />
      <View height={1} bgColor={colours.neutral.smoke.value} />
      {error ? <Alert theme="error" iconName="WarningFill" label={t('Common.errors.generic')} /> : null}
      <FlatList
        data={sections}
        keyExtractor={({ value }) => value}
        nestedScrollEnabled
        style={{ flex: 1 }}
        renderItem={({ item, index }) => (
          <FilterExpandableSection
            {...{ item, index, priceRange }}
            isUnanswered={isFetching || Boolean(error)}
          />
        )}
      />
      <View row padding="lg" style={{ gap: spacing.lg, paddingBottom: spacing.lg + bottom }}>
        <View flex>
          <Button
            variant="outlined"
            theme="black"
            label={t('Filters.clearAllButtonLabel')}
            accessibilityLabel={t('Filters.A11y.clearAllButton')}
            disabled={!actions.canClear}
            onPress={actions.clear}
          />
        </View>
        <View flex>
          <Button
            label={t('Filters.viewButtonLabel', { count: productCount })}
            accessibilityLabel={t('Filters.A11y.viewButton')}
            onPress={actions.view}
          />
        </View>
      </View>
    </View>
  )
}
