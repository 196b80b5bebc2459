import { useEffect, useEffectEvent } from 'react'

const layers = new Set<() => unknown>()
const patience = 1000

/** Lets something that lies over the screens close before a link from outside opens one. */
export const useGiveWay = (close: () => unknown) => {
  const giveWay = useEffectEvent(close)
  useEffect(() => {
    const layer = () => giveWay()
    layers.add(layer)
    return () => void layers.delete(layer)
  }, [])
}

/** Resolves when the way is free. No layer holds a page up for longer than a moment. */
export const clearTheWay = () =>
  Promise.race([
    Promise.allSettled([...layers].map(async (close) => close())),
    new Promise((resolve) => {
      setTimeout(resolve, patience)
    }),
  ])
