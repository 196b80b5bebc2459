import { useEffect } from 'react'

import type { BaseProduct } from '@/api/contract/product'
import { loadImage } from '@/components/design-system'

const fetchPicture = (url: string | undefined) => (url ? loadImage(url).catch(() => undefined) : undefined)

/** Has the picture of each colour at hand before it is chosen, once the product's own is there. */
export const useVariantPictures = ({ imageUrls, products }: BaseProduct) => {
  useEffect(() => {
    let isLeft = false
    void (async () => {
      await fetchPicture(imageUrls[0])
      for (const variant of products) {
        if (isLeft) return
        await fetchPicture(variant.imageUrls?.[0])
      }
    })()
    return () => {
      isLeft = true
    }
  }, [imageUrls, products])
}
