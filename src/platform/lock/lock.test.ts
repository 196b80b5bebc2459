import { alone } from '.'

test('work whose lock was granted while the page stood still is done once all the same', async () => {
  let hasFailed = false
  const locks = {
    request: async (_name: string, _options: object, work: (lock: object) => unknown) => {
      if (hasFailed) return work({})
      hasFailed = true
      throw new Error('The provided callback is no longer runnable.')
    },
  }
  const replaced = jest.spyOn(globalThis, 'navigator', 'get').mockReturnValue({ locks } as never)
  const work = jest.fn(async () => 'done')
  await expect(alone('payments', work)).resolves.toBe('done')
  expect(work).toHaveBeenCalledTimes(1)

  const fault = new Error('Refused')
  work.mockRejectedValue(fault)
  await expect(alone('payments', work)).rejects.toBe(fault)
  expect(work).toHaveBeenCalledTimes(2)
  replaced.mockRestore()
})
