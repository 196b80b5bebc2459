import { useState } from 'react'

/** The page on screen, from the progress that a carousel reports: it changes half-way between two pages. */
export function useCarouselIndex() {
  const [currentIndex, setCurrentIndex] = useState(0)
  return {
    currentIndex,
    // React draws nothing while the whole number stays the same.
    updateCurrentIndex: (progress: number) => setCurrentIndex(Math.max(0, Math.round(progress))),
  }
}
