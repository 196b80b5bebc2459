import { useEffect } from 'react'

import { useGetTopOffersCarouselContentQuery } from '@/features/content/content-api'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

/** The offers open to everybody, read anew with each look at Home and each return to the app. */
export const useTopOffers = () => {
  const open = useOpen()
  const isActive = useAppSelector((state) => state.global.appStatus === 'active')
  const { data, isLoading, refetch } = useGetTopOffersCarouselContentQuery(undefined, {
    refetchOnMountOrArgChange: true,
  })
  useEffect(() => {
    if (isActive) void refetch()
  }, [isActive, refetch])

  const navigateToVouchersAndOffers = () =>
    open('VouchersAndOffers', { excludeInstoreVouchersAndShowApply: false })
  return { topOffers: data ?? [], isLoading, navigateToVouchersAndOffers }
}
