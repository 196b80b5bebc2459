import { useEffect, useRef, useState } from 'react'

import type { PriceRange } from '@/components/design-system'
import { updatePriceRange } from '@/features/search/search-slice'
import { useAppDispatch } from '@/store/hooks'

const restTime = 1000

/** The range under the shopper's thumb. It is searched for once the slider rests, or when the filters close. */
export const usePriceRange = () => {
  const dispatch = useAppDispatch()
  const [range, setRange] = useState<PriceRange>()
  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; send: () => void }>(undefined)

  const stop = () => {
    clearTimeout(waiting.current?.timer)
    waiting.current = undefined
  }
  const move = (priceRange: PriceRange) => {
    stop()
    setRange(priceRange)
    const send = () => {
      stop()
      dispatch(updatePriceRange({ priceRange }))
    }
    waiting.current = { timer: setTimeout(send, restTime), send }
  }
  const reset = () => {
    stop()
    setRange(undefined)
  }
  useEffect(() => () => waiting.current?.send(), [])

  return { range, move, reset }
}
