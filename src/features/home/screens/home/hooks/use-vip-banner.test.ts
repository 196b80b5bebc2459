import { renderHook } from '@testing-library/react'

import { SheetManager } from '@/platform/sheets'
import { reportAddPassResult } from '@/platform/wallet'

import { useVipBanner } from './use-vip-banner'

const mockShowToast = jest.fn()
jest.mock('@/components/design-system', () => {
  const toast = { show: (options: unknown) => void mockShowToast(options) }
  return { useToast: () => toast }
})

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
