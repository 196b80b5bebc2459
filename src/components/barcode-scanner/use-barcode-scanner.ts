import { useEffect, useEffectEvent, useState } from 'react'

import { useCameraPermissions } from '@/platform/camera'
import { SheetManager } from '@/platform/sheets'

export const barcodeScannerSheetId = 'barcode-scanner-sheet'

export const useBarcodeScanner = () => {
  const [permission, requestPermission] = useCameraPermissions()
  const [hasCamera, setHasCamera] = useState(true)
  const [showCamera, setShowCamera] = useState(false)

  const isKnown = permission !== null
  const hasPermission = permission?.granted ?? false
  const ask = useEffectEvent(() => {
    // A refusal shows in the permission itself.
    if (isKnown && !hasPermission) requestPermission().catch(() => setHasCamera(false))
  })
  useEffect(() => ask(), [isKnown, hasPermission])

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
