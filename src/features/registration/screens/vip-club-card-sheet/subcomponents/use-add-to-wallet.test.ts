import { act, renderHook, waitFor } from '@testing-library/react'

import { SheetManager } from '@/platform/sheets'
import * as wallet from '@/platform/wallet'

import { useAddToWallet } from './use-add-to-wallet'

let mockPass: string | null
jest.mock('@/features/registration/use-vip-wallet-pass', () => ({
  useVipWalletPass: () => ({ walletPass: mockPass }),
}))
jest.mock('@/platform/wallet', () => ({
  canAddPasses: jest.fn(),
  containsPass: jest.fn(),
  addPass: jest.fn(),
  addPassJWT: jest.fn(),
}))
const { canAddPasses, containsPass, addPassJWT } = jest.mocked(wallet)

test.each([
  { canAdd: true, inWallet: false, showAddToWallet: true },
  { canAdd: true, inWallet: true, showAddToWallet: false },
  { canAdd: false, inWallet: false, showAddToWallet: false },
])('the card is offered to a wallet that lacks it: %j', async ({ canAdd, inWallet, showAddToWallet }) => {
  mockPass = 'pass'
  canAddPasses.mockResolvedValue(canAdd)
  containsPass.mockResolvedValue(inWallet)
  const { result } = renderHook(useAddToWallet)
  await waitFor(() => expect(result.current).toMatchObject({ showAddToWallet, inWallet }))
})

test('nothing is offered without a pass, or when the wallet doesn’t answer', async () => {
  mockPass = null
  const { result, rerender } = renderHook(useAddToWallet)
  canAddPasses.mockRejectedValue(new Error('No wallet'))
  mockPass = 'pass'
  await act(async () => rerender())
  expect(result.current.showAddToWallet).toBeUndefined()
})

test('the wallet opens once the sheet has gone', async () => {
  mockPass = 'pass'
  const steps: string[] = []
  jest.spyOn(SheetManager, 'hide').mockImplementation(async () => void steps.push('hidden'))
  addPassJWT.mockImplementation(async (pass) => void steps.push(pass))
  const { result } = renderHook(useAddToWallet)
  await act(() => result.current.handleAddToWallet())
  expect(steps).toEqual(['hidden', 'pass'])
})
