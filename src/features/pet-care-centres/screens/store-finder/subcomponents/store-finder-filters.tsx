import { CheckBox, View } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'

import type { Filters } from '../hooks/no-results'

type StoreFinderFiltersProps = { filters: Filters; toggleFilter: (key: keyof Filters) => void }

const labels: [key: keyof Filters, label: TextKey][] = [
  ['retail', 'StoreFinder.StoreFinderFilters.tovenwick'],
  ['groom', 'StoreFinder.StoreFinderFilters.grooming'],
  ['vets', 'StoreFinder.StoreFinderFilters.vets'],
]

/** Which kinds of centre are wanted. */
export function StoreFinderFilters({ filters, toggleFilter }: StoreFinderFiltersProps) {
  const { t } = useTranslation()
  return (
    <View row wrap columnGap="lg" rowGap="xl">
      {labels.map(([key, label]) => (
        <CheckBox
          key={key}
          variant="caption"
          label={t(label)}
          checked={filters[key]}
          onPress={() => toggleFilter(key)}
          testID={`store-finder-filter-${key}`}
        />
      ))}
    </View>
  )
}
