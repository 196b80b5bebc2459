import { skipToken } from '@reduxjs/toolkit/query'
import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'

import type { ThreeDChallenge } from '@/api/contract/checkout'
import { paymentLedger } from '@/features/basket/payment-ledger'
import { useGetPaymentStatusQuery } from '@/features/checkout/payment-api'
import { config } from '@/platform/config'
import { challengeReturn } from '@/platform/config/payment-return'
import { SheetManager } from '@/platform/sheets'

export type ThreeDSPayload = { threeDChallenge: ThreeDChallenge; paymentId: string }

const sheetId = 'three-ds-webview-sheet'
const pause = 3000
/** So long is the server asked in vain, before the shopper is told more than that they have to wait. */
const patience = 30_000

const inBrowser = challengeReturn && `&returnUrl=${encodeURIComponent(challengeReturn)}`

/** The page decodes its values twice. */
const challengeAddress = ({ metadata, jwt }: ThreeDChallenge) =>
  encodeURI(
    `${config.THREEDS_BASE_URL}verify?metadata=${encodeURIComponent(metadata)}&jwt=${encodeURIComponent(jwt)}${inBrowser}`,
  )

/** Follows a challenge: once its page is done, the server is asked until it knows how the payment ended. */
export const use3ds = ({ threeDChallenge, paymentId }: ThreeDSPayload) => {
  const { height } = useWindowDimensions()
  const [isPolling, setIsPolling] = useState(false)
  const { currentData, isFetching, fulfilledTimeStamp } = useGetPaymentStatusQuery(
    isPolling ? paymentId : skipToken,
    { refetchOnMountOrArgChange: true, pollingInterval: pause },
  )
  const status = isFetching ? undefined : currentData?.status

  useEffect(() => {
    if (status && status !== 'Challenged') void SheetManager.hide(sheetId, { payload: status })
  }, [status])
  useEffect(() => {
    if (!isPolling) return undefined
    const timer = setTimeout(() => void SheetManager.hide(sheetId), patience)
    return () => clearTimeout(timer)
  }, [isPolling, fulfilledTimeStamp])

  return {
    webviewSrc: challengeAddress(threeDChallenge),
    height: height - 100,
    handleNavigationStateChange: (address: string) => {
      if (address !== (challengeReturn || config.THREEDS_BASE_URL)) return
      setIsPolling(true)
      // Whoever closes the sheet now may have paid.
      void paymentLedger.note({ paymentId, state: 'asked' }, { state: 'answered', at: Date.now() })
    },
    isPolling,
  }
}
