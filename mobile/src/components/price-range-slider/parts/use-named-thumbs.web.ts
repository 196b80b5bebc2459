import { useEffect, type RefObject } from 'react'

import { formatPrice } from '../../../utilities/format-price'
import type { PriceRange } from '../types'

const names = ['Lowest price', 'Highest price']

/** The slider gives a browser's thumbs no values, and names them "min" and "max". */
export function useNamedThumbs(slider: RefObject<unknown>, range: PriceRange, [min, max]: PriceRange) {
  const [from, to] = range
  useEffect(() => {
    if (!(slider.current instanceof HTMLElement)) return
    const thumbs = slider.current.querySelectorAll('[role="slider"]')
    for (const [index, thumb] of thumbs.entries()) {
      const price = index === 0 ? from : to
      thumb.ariaLabel = names[index] ?? ''
      thumb.ariaValueMin = String(min)
      thumb.ariaValueMax = String(max)
      thumb.ariaValueNow = String(price)
      thumb.ariaValueText = formatPrice('en-GB', price)
    }
  }, [slider, from, to, min, max])
}
