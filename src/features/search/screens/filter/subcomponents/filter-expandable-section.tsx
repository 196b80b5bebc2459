import { useWindowDimensions } from 'react-native'

import type { SearchFacet } from '@/api/contract/search'
import type { WithLists } from '@/api/contract/with-lists'
import { colours, ExpandableScreenSection, spacing, Text } from '@/components/design-system'
import { selectShownSearch, toggleFilter } from '@/features/search/search-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import type { usePriceRange } from '../hooks/use-price-range'
import { summariseOptions } from '../summarise-options'
import { OptionList } from './option-list'
import { PriceSection } from './price-section'

type FilterExpandableSectionProps = {
  item: WithLists<SearchFacet>
  index: number
  isUnanswered: boolean
  priceRange: ReturnType<typeof usePriceRange>
}

const isPrice = ({ type, name }: SearchFacet) => type === 'slider' && name.toLowerCase().includes('price')

/** One facet of the results: closed it tells what is chosen, open it offers its options. */
export function FilterExpandableSection({
  item,
  index,
  isUnanswered,
  priceRange,
}: FilterExpandableSectionProps) {
  const dispatch = useAppDispatch()
  const { width } = useWindowDimensions()
  const isOpen = useAppSelector(({ search }) => search.expandedFilters.includes(item.name))
  const chosen = useAppSelector((state) => {
    const { facets, staticFacet } = selectShownSearch(state) ?? {}
    return facets?.[item.value]?.length ? facets[item.value] : staticFacet?.[item.value]
  })
  const summary = summariseOptions(chosen ?? [], item.values)
  return (
    <ExpandableScreenSection
      label={item.name}
      isBold
      expandedIndicator="chevron"
      selected={isOpen}
      onPress={() => dispatch(toggleFilter(item.name))}
      testID={`expandable-screen-section-${index}`}
      dividerWidth={width - 2 * spacing.mega}
      headerStyles={{ paddingTop: spacing.xxl, paddingBottom: 28, marginHorizontal: spacing.mega }}
      contentContainerStyles={{ marginLeft: spacing.mega, marginRight: spacing.xl }}
      description={
        summary ? (
          <Text
            variant="caption"
            color={colours.neutral.silver.value}
            testID="facet-description"
            style={{ marginHorizontal: 28, top: spacing.xs }}
          >
            {summary}
          </Text>
        ) : undefined
      }
    >
      {!isOpen ? null : isPrice(item) ? (
        <PriceSection facet={item} moved={priceRange.range} onChange={priceRange.move} />
      ) : (
        <OptionList facet={item} isUnanswered={isUnanswered} />
      )}
    </ExpandableScreenSection>
  )
}
