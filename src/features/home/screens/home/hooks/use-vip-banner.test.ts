import { renderHook } from '@testing-library/react'

import { SheetManager } from '@/platform/sheets'
import type { AddPassResult } from '@/platform/wallet/types'

import { useVipBanner } from './use-vip-banner'

const mockShowToast = jest.fn()
jest.mock('@/components/design-system', () => {
  const toast = { show: (options: unknown) => void mockShowToast(options) }
  return { useToast: () => toast }
})

const mockListeners = new Set<(result: AddPassResult) => void>()
jest.mock('@/platform/wallet', () => ({
  addPassResultListener: (listener: (result: AddPassResult) => void) => {
    mockListeners.add(listener)
    return () => mockListeners.delete(listener)
  },
}))
const reportAddPassResult = (result: AddPassResult) => mockListeners.forEach((tell) => tell(result))

test('the wallet’s answer is told for as long as Home is there', () => {
  const showSheet = jest.spyOn(SheetManager, 'show').mockResolvedValue(undefined)
  const { unmount } = renderHook(() => useVipBanner())
  reportAddPassResult({ status: 'success' })
  expect(mockShowToast).toHaveBeenLastCalledWith({ message: 'Card Added successfully', variant: 'success' })
  reportAddPassResult({ status: 'broken' })
  expect(mockShowToast).toHaveBeenLastCalledWith({
    message: 'Error adding card to wallet',
    variant: 'error',
  })
  expect(showSheet).not.toHaveBeenCalled()
  reportAddPassResult({ status: 'cancelled' })
  expect(showSheet).toHaveBeenCalledWith('vip-club-card-sheet')

  unmount()
  reportAddPassResult({ status: 'success' })
  expect(mockShowToast).toHaveBeenCalledTimes(2)
})
