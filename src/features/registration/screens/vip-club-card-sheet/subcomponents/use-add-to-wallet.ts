import { useEffect, useState } from 'react'
import { Linking, Platform } from 'react-native'

import { useVipWalletPass } from '@/features/registration/use-vip-wallet-pass'
import { SheetManager } from '@/platform/sheets'
import { addPass, addPassJWT, canAddPasses, containsPass } from '@/platform/wallet'

const appleWallet = 'shoebox://'
const ignore = () => undefined

export const useAddToWallet = () => {
  const { walletPass } = useVipWalletPass()
  const [check, setCheck] = useState<{ showAddToWallet: boolean; inWallet: boolean }>()

  useEffect(() => {
    if (!walletPass) return undefined
    let isCurrent = true
    const look = async () => {
      const canAdd = await canAddPasses()
      const inWallet = await containsPass(walletPass)
      if (isCurrent) setCheck({ showAddToWallet: canAdd && !inWallet, inWallet })
    }
    look().catch(ignore)
    return () => {
      isCurrent = false
    }
  }, [walletPass])

  const handleAddToWallet = async () => {
    if (!walletPass) return
    await SheetManager.hide('vip-club-card-sheet')
    // The wallet's page can't open over a sheet that is still being taken down.
    await new Promise((resolve) => {
      setTimeout(resolve, 10)
    })
    // The outcome, good or bad, is told by the result event.
    await (Platform.OS === 'ios' ? addPass : addPassJWT)(walletPass).catch(ignore)
  }

  const openAppleWalletWithPass = async () => {
    if (await Linking.canOpenURL(appleWallet)) await Linking.openURL(appleWallet)
  }

  return {
    walletPass,
    showAddToWallet: check?.showAddToWallet,
    inWallet: check?.inWallet,
    handleAddToWallet,
    openAppleWalletWithPass: () => openAppleWalletWithPass().catch(ignore),
  }
}
