import { useState } from 'react'

/** The largest height measured so far, at least `bannerHeight`. */
export function useMaxBannerHeight(bannerHeight: number) {
  const [maxBannerHeight, setMaxBannerHeight] = useState(bannerHeight)
  return {
    maxBannerHeight,
    updateMaxBannerHeight: (height: number) => setMaxBannerHeight((most) => Math.max(most, height)),
  }
}
