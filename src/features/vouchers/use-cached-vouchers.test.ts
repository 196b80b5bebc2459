import type { CustomerDiscount } from '@/api/contract/discounts'
import type { RootState } from '@/app/store'

import { keepVouchers } from './use-cached-vouchers'
import { setDiscountsAPIResponse } from './vouchers-slice'

const vouchers = [{ customerDiscountId: 'treats' }, { customerDiscountId: 'litter' }] as CustomerDiscount[]

test('vouchers are kept with the details that came, and never for the next customer', async () => {
  const state = { customer: { customerId: 'hannah' } } as RootState
  const answers = [{ error: { status: 500 } }, { data: { promotionSummaryText: '10% off' } }]
  const dispatch = jest.fn((action: unknown) => (typeof action === 'function' ? answers.shift() : action))
  const keep = () => keepVouchers(vouchers, 'hannah')(dispatch as never, () => state)

  await keep()
  const kept = setDiscountsAPIResponse({
    discounts: [
      { customerDiscountId: 'treats', details: { error: { status: 500 }, data: undefined } },
      { customerDiscountId: 'litter', details: { data: { promotionSummaryText: '10% off' } } },
    ] as never,
  })
  expect(dispatch).toHaveBeenLastCalledWith(kept)

  dispatch.mockClear()
  answers.push({ error: { status: 401 } })
  const keeping = keep()
  state.customer.customerId = null
  await keeping
  expect(dispatch).toHaveBeenCalledTimes(1)
})
