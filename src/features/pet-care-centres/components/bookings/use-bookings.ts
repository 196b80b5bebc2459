import { useEffect, useState } from 'react'

import { useAuth } from '@/features/auth/use-auth'
import { useLazyGetBookingsNavigationContentQuery } from '@/features/content/content-api'
import type { BookingsNavigationItem } from '@/features/content/content-mappers'

/** The services to book, and the one that is looked at. */
export const useBookings = () => {
  const { isSignedIn } = useAuth()
  const [read, { data, isLoading, isUninitialized }] = useLazyGetBookingsNavigationContentQuery()
  useEffect(() => void read(), [read, isSignedIn])

  const [chosen, setChosen] = useState<BookingsNavigationItem>()
  const services = data?.carouselItems ?? []
  // Other content starts again with its first service.
  const selectedOption = chosen && services.includes(chosen) ? chosen : services[0]
  return {
    title: data?.title,
    services,
    isLoading: isLoading || isUninitialized,
    selectedOption,
    select: setChosen,
    highestLogoHeight: Math.max(0, ...services.map(({ logo }) => logo.height ?? 0)),
  }
}
