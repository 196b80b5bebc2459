/*
 * Checks which free-delivery terms appear for each kind of purchase, with three fixed terms in
 * place of the product API.
 */
import { render, screen } from '@testing-library/react'

import { DeliveryOptions } from './delivery-options'

const terms = (deliveryMethod: string, purchaseTypes: string[], displayText: string) => ({
  deliveryMethod,
  purchaseTypes,
  deliveryDetails: { displayText },
})

jest.mock('@/features/product/product-api', () => ({
  useGetFreeDeliveryOptionsQuery: () => ({
    data: [
      terms('HomeDelivery', ['OneTime'], 'Free over {{£45}} online'),
      terms('HomeDelivery', ['Tidewell', 'HealthPlan'], 'Always free'),
      terms('ClickAndCollect', ['HealthPlan'], '{{Free}}'),
    ],
  }),
}))

// The double braces must be gone from the shown text. The third case needs the health plan's
// terms, as collection has no others; the last is empty because one-time purchases have terms for
// home delivery only.
test.each([
  [{}, ['Free over £45 online']],
  [{ isTidewell: true }, ['Always free']],
  [{ isTidewell: true, isHealthPlan: true }, ['Free', 'Always free']],
  [{ availableForHomeDelivery: false }, []],
])('%j: the free-delivery terms are %j', (props, texts) => {
  render(<DeliveryOptions {...props} />)
  const shown = screen.queryAllByTestId('delivery-option-bold-token-text')
  expect(shown.map(({ textContent }) => textContent)).toEqual(texts)
})
