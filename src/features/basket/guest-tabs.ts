import { alone, takenNames } from '@/platform/lock'

const mark = 'guest-basket.'
let letGo = () => undefined as void

/**
 * Lets a guest's other tabs find the basket of this one for as long as it is open. A browser may have put it to sleep by
 * then, so that it couldn't answer them, but what it holds stays known.
 */
export const offerBasket = (basketId: string | null) => {
  letGo()
  if (!basketId) return
  const isOver = new Promise<void>((resolve) => {
    letGo = resolve
  })
  // Where a browser forbids it, each tab has a basket of its own.
  alone(`${mark}${basketId}`, () => isOver).catch(() => undefined)
}

/** The baskets of the guest's open tabs. */
export const offeredBaskets = async () => (await takenNames(mark)).map((name) => name.slice(mark.length))
