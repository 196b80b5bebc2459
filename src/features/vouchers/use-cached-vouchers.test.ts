import type { CustomerDiscount } from '@/api/contract/discounts'
import { answerWith } from '@/api/fake-server'
import { testStore } from '@/api/test-store'
import { setCustomerId } from '@/features/customer/customer-slice'

import { keepVouchers } from './use-cached-vouchers'

jest.mock('@/telemetry/telemetry')

const vouchers = [{ customerDiscountId: 'treats' }, { customerDiscountId: 'litter' }] as CustomerDiscount[]
const pathOf = (id: string) => `GET discounts/customer-discount/me/discount/${id}/160/310`

test('vouchers are kept with the details that came, and never for the next customer', async () => {
  const { dispatch, getState } = testStore()
  const kept = () => getState().vouchers.discountsAPIResponse.discounts
  const body = { promotionSummaryText: '10% off' }
  const sent = answerWith({ [pathOf('treats')]: { status: 400 }, [pathOf('litter')]: { body } })
  dispatch(setCustomerId('hannah'))

  const keeping = dispatch(keepVouchers(vouchers, 'hannah'))
  dispatch(setCustomerId('anna'))
  await keeping
  expect(sent).toHaveLength(1)
  expect(kept()).toEqual([])

  dispatch(setCustomerId('hannah'))
  await dispatch(keepVouchers(vouchers, 'hannah'))
  expect(kept()).toMatchObject([{ details: { error: { status: 400 } } }, { details: { data: body } }])
})
