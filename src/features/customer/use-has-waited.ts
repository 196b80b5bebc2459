import { useEffect, useState } from 'react'

import { quietTime } from '@/platform/quiet-time'

/** True once a screen has waited long enough for something that may never come. */
export const useHasWaited = (patience: number) => {
  const [hasWaited, setHasWaited] = useState(false)
  useEffect(() => {
    void quietTime(patience).then(() => setHasWaited(true))
  }, [patience])
  return hasWaited
}
