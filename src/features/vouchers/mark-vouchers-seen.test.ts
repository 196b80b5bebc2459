import { answerWith } from '@/api/fake-server'
import { testStore } from '@/api/test-store'

import { markVoucherSeen } from './mark-vouchers-seen'

jest.mock('@/telemetry/telemetry')

test('a voucher is marked once, and again only when that failed', async () => {
  const { dispatch } = testStore()
  const sent = answerWith({
    'POST discounts/customer-discount/me/discount/treats/seen': [{ status: 400 }, { status: 204 }],
  })
  const mark = async () => dispatch(markVoucherSeen('treats'))
  await Promise.all([mark(), mark()])
  expect(sent).toHaveLength(1)
  await mark()
  await mark()
  expect(sent).toHaveLength(2)
})
