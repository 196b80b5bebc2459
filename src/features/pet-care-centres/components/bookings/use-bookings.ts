import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useLazyGetBookingsNavigationContentQuery } from '@/features/content/content-api'
import type { BookingsNavigationItem } from '@/features/content/content-mappers'

/** The services to book, and the one that is looked at. */
export const useBookings = () => {
  const isSignedIn = useIsSignedIn()
  const [read, { data, isLoading, isUninitialized, isError, isFetching }] =
    useLazyGetBookingsNavigationContentQuery()
  const isFocused = useIsFocused()
  // Editors may have changed it since the last visit, and a visit without an answer is made good.
  useEffect(() => {
    if (isFocused) void read()
  }, [read, isSignedIn, isFocused])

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
