import { Skeleton, type SkeletonBox } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'

const box = (height: number, width: SkeletonBox['width'] = '100%'): SkeletonBox => ({
  width,
  height,
  marginTop: 16,
})
const planSkeleton = [box(35, '35%'), box(50), box(164), box(164), box(35, '50%'), box(164)]

type PlanLoadingProps = {
  query: { currentData?: unknown; isFetching: boolean; isError: boolean; refetch: () => unknown }
}

/** Stands where a plan will be, or offers to ask for it again. Once it is there, this is gone. */
export function PlanLoading({ query: { currentData, isFetching, isError, refetch } }: PlanLoadingProps) {
  if (currentData) return null
  if (isError && !isFetching) return <LoadingFailed onRetry={() => void refetch()} />
  return <Skeleton isLoading layout={planSkeleton} />
}
