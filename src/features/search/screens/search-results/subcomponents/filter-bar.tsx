import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import type { SortByOption } from '@/api/contract/search'
import { Badge, colours, Icon, spokenName, Text, View } from '@/components/design-system'
import { SortPicker } from '@/components/sort-picker/sort-picker'
import { selectShownSearch, setSortBy } from '@/features/search/search-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

type FilterBarProps = {
  sortBy: string
  numberOfResults: number | undefined
  sortByOptions: SortByOption[] | undefined
  selectedSortByOption: string | undefined
}

const useFilterBar = ({ sortBy, numberOfResults, sortByOptions, selectedSortByOption }: FilterBarProps) => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const open = useOpen()
  const isFocused = useIsFocused()
  const facetCount = useAppSelector((state) => {
    const { facets = {}, staticFacet = {} } = selectShownSearch(state) ?? {}
    return [...Object.values(facets), ...Object.values(staticFacet)].filter(({ length }) => length).length
  })

  // The server may not know a sort that was chosen for another search.
  useEffect(() => {
    if (isFocused && selectedSortByOption && selectedSortByOption !== sortBy)
      dispatch(setSortBy(selectedSortByOption))
  }, [dispatch, isFocused, selectedSortByOption, sortBy])

  return {
    t,
    facetCount,
    disabled: !sortByOptions || (numberOfResults === 0 && facetCount === 0),
    items: sortByOptions?.map(({ name, value }) => ({ label: name, value })) ?? [],
    onFilterPress: () => open('FilterScreen'),
    onSortChange: (value: string) => {
      dispatch(setSortBy(value))
    },
  }
}

/** Opens the filters, and sorts. */
export function FilterBar(props: FilterBarProps) {
  const { t, facetCount, disabled, items, onFilterPress, onSortChange } = useFilterBar(props)
  const isFiltered = !disabled && facetCount > 0
  const label = t('Search.filter')
  const colour = disabled ? colours.neutral.ash.value : colours.brand.dark.value
  return (
    <View style={styles.bar}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spokenName(
          isFiltered ? `${facetCount} ${label}` : label,
          t('Search.Ally.filter'),
        )}
        disabled={disabled}
        onPress={onFilterPress}
        hitSlop={{ top: 2, bottom: 2 }}
        style={(state) => [styles.half, styles.filter, state.pressed && styles.pressed]}
      >
        <Icon name="FilterOutline" width={16} height={16} color={colour} />
        <Text variant="legal" color={colour} style={{ marginLeft: 8 }}>
          {label}
        </Text>
      </Pressable>
      {isFiltered ? (
        <View aria-hidden style={styles.badge}>
          <Badge label={String(facetCount)} bold width={24} height={24} />
        </View>
      ) : null}
      <SortPicker
        label={t('Search.sort')}
        items={items}
        value={props.sortBy}
        onChange={onSortChange}
        disabled={disabled}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 40,
    marginBottom: 24,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colours.neutral.smoke.value,
    backgroundColor: colours.neutral.white.value,
  },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  filter: { justifyContent: 'center', borderRightWidth: 1, borderRightColor: colours.neutral.smoke.value },
  pressed: { opacity: 0.6 },
  badge: { position: 'absolute', left: 8, top: 7, pointerEvents: 'none' },
})
