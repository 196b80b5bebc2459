import { useState } from 'react'

type Position = { step: number; progress: number; held: boolean }

/** Turns how far a carousel has scrolled into the step of its progress bar. */
export function useCarouselProgressBar(itemWidth: number) {
  const [position, setPosition] = useState<Position>({ step: 0, progress: 0, held: false })

  return {
    currentIndex: position.step,
    onProgressChange: (progress: number) =>
      setPosition((now) => {
        // The last step is kept at the end of the list, until the carousel has gone back by half an item.
        if (now.held && progress > now.progress - itemWidth / 2) return now
        const step = Math.max(0, Math.round(progress / Math.max(itemWidth, 1)))
        return step === now.step && !now.held ? { ...now, progress } : { step, progress, held: false }
      }),
    /** The step itself, for a carousel that moves its bar. */
    scrolledPosition: {
      get: () => position.step,
      set: (step: number) => setPosition((now) => ({ ...now, step })),
    },
    setIsEndReached: (held: boolean) => setPosition((now) => ({ ...now, held })),
  }
}
