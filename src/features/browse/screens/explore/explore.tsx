import { colours, Skeleton, View } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { SearchOverlay } from '@/features/search/components/search-overlay/search-overlay'

import { useExplore } from './hooks/use-explore'
import { exploreSkeletonLayout } from './skeleton-layout'
import { ExploreNav } from './subcomponents/explore-nav'

const background = colours.flavours['off-white'].value

/** The first screen of the shop. */
export function ExploreScreen() {
  const { exploreNavData, extraItems, isLoading, retry } = useExplore()
  return (
    <View flex bgColor={background} testID="explore-screen">
      <SearchOverlay>
        <Skeleton
          isLoading={isLoading}
          layout={exploreSkeletonLayout}
          containerStyle={{ flex: 1, backgroundColor: background }}
        >
          {exploreNavData ? (
            <ExploreNav navData={exploreNavData} extraItems={extraItems} />
          ) : (
            <LoadingFailed onRetry={retry} />
          )}
        </Skeleton>
      </SearchOverlay>
    </View>
  )
}
