const turn = 100

/** Time in which the page was free to take an answer: while it is busy, being late is nobody's fault. */
export const quietTime = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += turn)
    await new Promise((resolve) => {
      setTimeout(resolve, turn)
    })
}
