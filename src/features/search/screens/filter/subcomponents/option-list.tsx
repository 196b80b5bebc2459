import { FlashList } from '@shopify/flash-list'

import type { SearchFacet } from '@/api/contract/search'
import type { WithLists } from '@/api/contract/with-lists'
import { CheckBoxWithCount, View } from '@/components/design-system'
import { selectAllFacets, toggleFacet } from '@/features/search/search-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

type OptionListProps = {
  facet: WithLists<SearchFacet>
  /** A tick then shows what the shopper has chosen last, else what the server made of it. */
  isUnanswered: boolean
}

const rowHeight = 40
/** The last row in sight is cut, which tells that there are more. */
const boxHeight = 5.5 * rowHeight

export function OptionList({ facet, isUnanswered }: OptionListProps) {
  const dispatch = useAppDispatch()
  const chosen = useAppSelector((state) => selectAllFacets(state)[facet.value])
  return (
    <View height={Math.min(boxHeight, facet.values.length * rowHeight)}>
      <FlashList
        data={facet.values}
        keyExtractor={({ value }) => value}
        nestedScrollEnabled
        renderItem={({ item: { name, value, count, selected } }) => (
          <View paddingVertical="sm" testID="expandable-filter-checkbox">
            <CheckBoxWithCount
              label={name}
              accessibilityLabel={value}
              checked={isUnanswered ? Boolean(chosen?.includes(value)) : selected}
              count={count}
              size="sm"
              onPress={() => dispatch(toggleFacet({ facetValue: facet.value, facetOptionValue: value }))}
            />
          </View>
        )}
      />
    </View>
  )
}
