let last: Promise<unknown> = Promise.resolve()

/**
 * Changes of the basket go one after the other, in the order in which the shopper made them. Side by side, an
 * older quantity could win, or a line be bought another way with a quantity that is out of date.
 */
export const inTurn = <Result>(change: () => Promise<Result>): Promise<Result> => {
  const turn = last.then(change, change)
  last = turn
  return turn
}
