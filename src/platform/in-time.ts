/** The answer, or the error of `tooLate` when it takes longer than so many milliseconds. */
export const inTime = async <T>(answer: Promise<T>, patience: number, tooLate: () => Error): Promise<T> => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const timeUp = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(tooLate()), patience)
  })
  return Promise.race([answer, timeUp]).finally(() => clearTimeout(timer))
}
