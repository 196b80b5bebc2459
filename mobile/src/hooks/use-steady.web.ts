import { useLayoutEffect, useState } from 'react'

import { afterPress } from '../components/theme-provider/parts/press-watch'

/**
 * A value that makes room for itself on the page, such as a field's message. It stays as it is while something is being
 * pressed: what moved then would move from under the finger, and the press be lost.
 */
export function useSteady<Value extends string | boolean | undefined>(value: Value) {
  const [steady, setSteady] = useState(value)
  useLayoutEffect(() => afterPress(() => setSteady(value)), [value])
  return steady
}
