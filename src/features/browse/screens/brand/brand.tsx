import { ScrollView } from 'react-native'

import { colours, Skeleton } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'

import { useBrand, type BrandProps } from './hooks/use-brand'
import { brandSkeleton } from './skeleton-layout'
import { BasicTemplate } from './templates/basic-template'
import { PremiumTemplate } from './templates/premium-template'

/** A brand's own page. */
export function Brand(props: BrandProps) {
  const { isLoading, isError, retry, showBasic, page } = useBrand(props)
  const Template = showBasic ? BasicTemplate : PremiumTemplate
  return (
    <Skeleton isLoading={isLoading} layout={brandSkeleton} containerStyle={{ flex: 1 }}>
      {isError ? (
        <LoadingFailed onRetry={retry} />
      ) : (
        <ScrollView testID="brand-scroll-container" style={{ backgroundColor: colours.neutral.white.value }}>
          <Template {...page} />
        </ScrollView>
      )}
    </Skeleton>
  )
}
