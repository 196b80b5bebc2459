import { useIsFocused } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { ActivityIndicator, useWindowDimensions } from 'react-native'

import { Boundary } from '@/components/boundary/boundary'
import {
  AlertWithButton,
  AnimatedView,
  animationStyles,
  colours,
  columnOf,
  columnWidths,
  pluralize,
  productTileSkeletonLayout,
  Skeleton,
  Text,
  View,
  type SkeletonBox,
} from '@/components/design-system'
import type { SearchItem, SearchItems, SearchRequest } from '@/features/search/search-api'
import { setOffset } from '@/features/search/search-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch } from '@/store/hooks'

import { FilterBar } from './filter-bar'
import { LongList } from './long-list/long-list'
import { NoResults } from './no-results'
import { ResultTile } from './result-tile'

type ProductListProps = {
  request: SearchRequest
  opening: number
  data: SearchItems | undefined
  error: unknown
  isFetching: boolean
  refetch: () => void
  ListHeader?: ReactNode
  ListFooter?: ReactNode
}

const skeletonLayout: SkeletonBox[] = [
  {
    key: 'product-list-text',
    testID: 'product-list-text-skeleton',
    width: 220,
    height: 20,
    marginLeft: 12,
    marginBottom: 12,
  },
  ...productTileSkeletonLayout,
  { width: '100%', height: 10 },
  ...productTileSkeletonLayout,
]
const keyOf = ({ baseProductId }: SearchItem) => baseProductId
const widestTile = 480

const useProductList = ({ request, data, isFetching, refetch }: ProductListProps) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  // The bar keeps its options while another sort or filter loads.
  const [lastData, setLastData] = useState(data)
  if (data && data !== lastData) setLastData(data)

  const { searchTerm, facets, sortBy, offset = 0 } = request
  const subject = JSON.stringify([searchTerm, facets, sortBy])

  const fetchMore = () => {
    if (!data || isFetching || !isFocused) return
    const next = data.offset + data.limit
    if (next >= data.count) return
    // The page that comes next was asked for already: it failed.
    if (next === offset) refetch()
    else dispatch(setOffset(next))
  }
  return { subject, sortByOptions: lastData?.sortByOptions, fetchMore }
}

/** A search's products, page after page as the shopper goes down. */
export function ProductList(props: ProductListProps) {
  const { request, data, error, isFetching, refetch, ListHeader, ListFooter } = props
  const { t } = useTranslation()
  const open = useOpen()
  const openProduct = (baseProductId: string) => open('ProductDetails', { baseProductId })
  const { subject, sortByOptions, fetchMore } = useProductList(props)
  const width = Math.min(useWindowDimensions().width, columnWidths.shop)
  const columns = Math.max(1, Math.floor(width / (widestTile * 0.75)))

  return (
    <>
      {error && !isFetching ? (
        <AnimatedView
          {...animationStyles.fromLeft}
          style={columnOf('shop')}
          role="group"
          accessibilityLabel={t('Accessibility.errorFindingProductsRelatingToSearchTerm', {
            searchTerm: request.searchTerm,
          })}
        >
          <AlertWithButton
            theme="error"
            iconName="WarningFill"
            label={t('Common.somethingWentWrong')}
            buttonLabel={t('Payment.Modal.tryAgain')}
            onPress={refetch}
          />
        </AnimatedView>
      ) : null}
      <LongList
        testID="search-results-list"
        items={data?.products ?? []}
        keyOf={keyOf}
        columns={columns}
        subject={subject}
        opening={props.opening}
        onEndReached={fetchMore}
        renderItem={(item, index) => (
          <Boundary of={keyOf(item)}>
            <ResultTile {...{ item, index, columns }} onPress={openProduct} />
          </Boundary>
        )}
        header={
          <View>
            {ListHeader}
            <View column="shop" paddingHorizontal="lg" paddingTop="lg">
              <FilterBar
                sortBy={request.sortBy}
                numberOfResults={data?.count}
                sortByOptions={sortByOptions}
                selectedSortByOption={data?.selectedSortByOption}
              />
              {data ? (
                <Text variant="legal" style={{ marginBottom: 16 }}>
                  <Text variant="legal" bold>
                    {data.count}
                  </Text>
                  {pluralize(data.count, ' result')}
                </Text>
              ) : null}
            </View>
          </View>
        }
        empty={data ? <NoResults /> : <Skeleton isLoading={isFetching} layout={skeletonLayout} />}
        footer={
          isFetching && data ? (
            <ActivityIndicator
              accessibilityLabel="Loading"
              testID="loading-spinner"
              size="large"
              color={colours.brand.base.value}
              style={{ marginBottom: 10 }}
            />
          ) : (
            <View marginTop="lg">{data && data.count === data.products.length ? ListFooter : null}</View>
          )
        }
      />
    </>
  )
}
