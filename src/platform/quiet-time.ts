const turn = 100

/**
 * Time in which the page was free to take an answer: while it is busy, being late is nobody's fault. It ends early once
 * nobody waits for it.
 */
export const quietTime = async (milliseconds: number, isAwaited = () => true) => {
  for (let passed = 0; passed < milliseconds && isAwaited(); passed += turn)
    await new Promise((resolve) => {
      setTimeout(resolve, turn)
    })
}
