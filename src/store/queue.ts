export type Queue = <Result>(step: () => Result | Promise<Result>) => Promise<Result>

/** Runs steps one after the other, in the order in which they were handed over. A failed one holds up nobody. */
export const createQueue = (): Queue => {
  let last: Promise<unknown> = Promise.resolve()
  return (step) => {
    const run = () => step()
    const turn = last.then(run, run)
    last = turn
    return turn
  }
}
