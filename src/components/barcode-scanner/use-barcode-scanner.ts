import { useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'

import { useCameraPermissions } from '@/platform/camera'
import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

export const barcodeScannerSheetId = 'barcode-scanner-sheet'

export const useBarcodeScanner = () => {
  const [permission, requestPermission, readPermission] = useCameraPermissions()
  const [hasCamera, setHasCamera] = useState(true)
  const [showCamera, setShowCamera] = useState(false)

  const isKnown = permission !== null
  const hasPermission = permission?.granted ?? false
  const ask = useEffectEvent(() => {
    // A refusal shows in the permission itself.
    if (isKnown && !hasPermission) requestPermission().catch(() => setHasCamera(false))
  })
  useEffect(() => ask(), [isKnown, hasPermission])

  // After a refusal only the system's settings can allow it.
  const lookAgain = useEffectEvent(() => {
    if (isKnown && !hasPermission) readPermission().catch(logErrorToAppInsights)
  })
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active') lookAgain()
    })
    return () => subscription.remove()
  }, [])

  return {
    canScan: hasPermission && hasCamera,
    isRefused: !hasCamera || (isKnown && !hasPermission),
    showCamera,
    handleUnavailable: () => setHasCamera(false),
    handleRead: (value: string) => void SheetManager.hide(barcodeScannerSheetId, { payload: value }),
    /** The camera starts once the sheet stands still, and stays. */
    actionSheetOnChange: (percentShown: number) => {
      if (percentShown === 100) setShowCamera(true)
    },
  }
}
