import { useEffect, useState } from 'react'

import { addPassResultListener } from '.'
import type { AddPassResult } from './types'

/** The latest result since the component came. */
export const useAddPassResult = () => {
  const [result, setResult] = useState<AddPassResult>()
  useEffect(() => addPassResultListener(setResult), [])
  return result
}
