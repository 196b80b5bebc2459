import { render, screen } from '@testing-library/react'

import { ProductTile } from './product-tile'
import type { ProductTileProps } from './types'

const offer = { onOffer: true, originalPrice: 25 }

test.each<[ProductTileProps, string]>([
  [{ minPrice: 12.5, maxPrice: 20, ...offer }, '£12.50-£20.00'],
  [{ minPrice: 5 }, '£5.00'],
  [{ minPrice: 0, maxPrice: 5 }, '£5.00'],
  [{ minPrice: 20, maxPrice: 20, ...offer }, '£20.00£25.00'],
  [{ minPrice: 20, maxPrice: 20, originalPrice: 25 }, '£20.00'],
  [{ maxPrice: 25, ...offer }, '£25.00'],
  [{ minPrice: 25, ...offer }, '£25.00'],
])('%j costs %s', (prices, text) => {
  render(<ProductTile {...prices} />)
  expect(screen.getByTestId('product-tile-price').textContent).toBe(text)
})

test('being out of stock matters more than an offer', () => {
  render(<ProductTile variant="oos" onOffer />)
  expect(screen.queryByText('Out of stock')).not.toBeNull()
  expect(screen.queryByText('Offer')).toBeNull()
})
