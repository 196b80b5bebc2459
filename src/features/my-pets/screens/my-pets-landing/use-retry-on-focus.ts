import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'

type Query = { isError: boolean; refetch: () => unknown }

/** A tab stays as it is while others are in front: what failed is asked for again when the customer comes back. */
export const useRetryOnFocus = <Result extends Query>(query: Result): Result => {
  const latest = useRef<Query>(query)
  useEffect(() => {
    latest.current = query
  })
  useFocusEffect(
    useCallback(() => {
      if (latest.current.isError) latest.current.refetch()
    }, []),
  )
  return query
}
