import { AlphabetSectionList, colours, RoundedView, Skeleton, Text, View } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'

import { brandsSkeletonLayout } from './skeleton-layout'
import { useBrands } from './use-brands'

/** Every brand of the shop by its first letter. */
export function Brands() {
  const { t, isLoading, isError, retry, alphabetSectionListData, hrefOf, navigateToBrandScreen } = useBrands()
  return (
    <Skeleton isLoading={isLoading} layout={brandsSkeletonLayout} containerStyle={{ flex: 1 }}>
      <RoundedView
        curvePosition="bottom"
        innerContainerStyle={{ paddingTop: 16 }}
        style={{ paddingHorizontal: 16, backgroundColor: colours.brand.dark.value }}
      >
        <Text
          type="brand"
          variant="heading_2"
          color={colours.neutral.white.value}
          textAlign="center"
          accessibilityRole="header"
        >
          {t('Brands.brandsAToZ')}
        </Text>
      </RoundedView>
      <View flex column="page" paddingHorizontal="lg">
        <Text bold style={{ paddingVertical: 12 }}>
          {t('Brands.browseProductsByBrand')}
        </Text>
        {isError ? (
          <LoadingFailed onRetry={retry} />
        ) : (
          <AlphabetSectionList
            data={alphabetSectionListData}
            onItemPress={navigateToBrandScreen}
            hrefOf={hrefOf}
          />
        )}
      </View>
    </Skeleton>
  )
}
