import { useEffect, useState } from 'react'

import { useReadAnewTrigger } from '@/api/sign-in/use-read-anew-trigger'
import { useLazyGetBookingsNavigationContentQuery } from '@/features/content/content-api'
import type { BookingsNavigationItem } from '@/features/content/content-mappers'

/** The services to book, read anew when a customer signs in or out, and the one that is looked at. */
export const useBookings = () => {
  const readAnewTrigger = useReadAnewTrigger()
  const [read, { data, isLoading, isUninitialized, isError, isFetching }] =
    useLazyGetBookingsNavigationContentQuery()
  useEffect(() => void read(), [readAnewTrigger, read])

  const [chosen, setChosen] = useState<BookingsNavigationItem>()
  const services = data?.carouselItems ?? []
  // Other content starts again with its first service.
  const selectedOption = chosen && services.includes(chosen) ? chosen : services[0]
  return {
    title: data?.title,
    services,
    isLoading: isLoading || isUninitialized || (!data && isFetching),
    hasFailed: isError && !data,
    retry: () => void read(),
    selectedOption,
    select: setChosen,
    highestLogoHeight: Math.max(0, ...services.map(({ logo }) => logo?.height ?? 0)),
  }
}
