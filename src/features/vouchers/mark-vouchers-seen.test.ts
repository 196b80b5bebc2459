import type { RootState } from '@/app/store'

import { markVoucherSeen } from './mark-vouchers-seen'

test('a voucher is marked once, and again only when that failed', async () => {
  const answers = [{ error: { status: 500 } }, { data: null }]
  const send = jest.fn(async () => answers.shift())
  const dispatch = (action: unknown): unknown =>
    typeof action === 'function' && action.name
      ? (action as CallableFunction)(dispatch, () => ({}) as RootState)
      : send()
  const mark = async () => markVoucherSeen('treats')(dispatch as never)
  await Promise.all([mark(), mark()])
  expect(send).toHaveBeenCalledTimes(1)
  await mark()
  await mark()
  expect(send).toHaveBeenCalledTimes(2)
})
