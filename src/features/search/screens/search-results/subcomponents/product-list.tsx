import { useIsFocused } from '@react-navigation/native'
import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { ActivityIndicator, useWindowDimensions } from 'react-native'
import {
  AlertWithButton,
  AnimatedView,
  animationStyles,
  colours,
  pluralize,
  productTileSkeletonLayout,
  Skeleton,
  type SkeletonBox,
  Text,
  View,
} from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useDestinations } from '@/navigation/headers/use-destinations'
import { useAppDispatch } from '@/store/hooks'
import type { SearchItem, SearchItems, SearchRequest } from '../../../search-api'
import { setOffset } from '../../../search-slice'
import { useKeepPlace } from '../hooks/use-keep-place'
import { FilterBar } from './filter-bar'
import { NoResults } from './no-results'
import { ResultTile } from './result-tile'

type ProductListProps = {
  request: SearchRequest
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
  const list = useRef<FlashListRef<SearchItem>>(null)
  // The bar keeps its options while another sort or filter loads.
  const [lastData, setLastData] = useState(data)
  if (data && data !== lastData) setLastData(data)

  const { searchTerm, facets, sortBy, offset = 0 } = request
  const search = JSON.stringify([searchTerm, facets, sortBy])
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [search])
  const onContentSizeChange = useKeepPlace(list, search)

  const fetchMore = () => {
    if (!data || isFetching || !isFocused) return
    const next = data.offset + data.limit
    if (next >= data.count) return
    // The page that comes next was asked for already: it failed.
    if (next === offset) refetch()
    else dispatch(setOffset(next))
  }
  return { list, sortByOptions: lastData?.sortByOptions, fetchMore, onContentSizeChange }
}

/** A search's products, page after page as the shopper goes down. */
export function ProductList(props: ProductListProps) {
  const { request, data, error, isFetching, refetch, ListHeader, ListFooter } = props
  const { t } = useTranslation()
  const { openProduct } = useDestinations()
  const { list, sortByOptions, fetchMore, onContentSizeChange } = useProductList(props)
  const columns = Math.max(1, Math.floor(useWindowDimensions().width / (widestTile * 0.75)))

  return (
    <>
      {error && !isFetching ? (
        <AnimatedView
          {...animationStyles.fromLeft}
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
      <FlashList
        ref={list}
        testID="search-results-list"
        data={data?.products ?? []}
        keyExtractor={keyOf}
        numColumns={columns}
        maintainVisibleContentPosition={{ disabled: true }}
        onContentSizeChange={onContentSizeChange}
        onEndReached={fetchMore}
        onEndReachedThreshold={0.1}
        renderItem={({ item, index }) => <ResultTile {...{ item, index, columns }} onPress={openProduct} />}
        ListHeaderComponent={
          <>
            {ListHeader}
            <View paddingHorizontal="lg" paddingTop="lg">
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
          </>
        }
        ListEmptyComponent={
          data ? <NoResults /> : <Skeleton isLoading={isFetching} layout={skeletonLayout} />
        }
        ListFooterComponent={
          isFetching && data ? (
            <ActivityIndicator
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
