import { useEffect, useRef, useState } from 'react'

import type { DeviceData } from '@/api/contract/checkout'

import { DDCWebview } from './ddc-webview'

/** What the issuer's page found out; "noAnswer" in good time, or the screen was "left" meanwhile. */
type CollectedDeviceData = DeviceData | 'noAnswer' | 'left'

type Attempt = { id: number; prefix: string; settle: (answer: CollectedDeviceData) => void }

/** For the page's token and the page: on a poor line, each may need a second try. */
const patience = 60_000

/** Enough to find the issuer. The whole number has no place in a page's address. */
const prefixOf = (cardNumber: string) => cardNumber.replace(/\s/g, '').slice(0, 6)

/**
 * Has a card's issuer get to know the device, before a payment or a new card. The screen draws `deviceDataPage`, of
 * which nothing is seen, and calls `collectDeviceData` with the card's number.
 */
export const useDeviceData = () => {
  const [attempt, setAttempt] = useState<Attempt>()
  const latest = useRef({ id: 0, leave: () => {} })
  const isShown = useRef(false)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
      latest.current.leave()
    }
  }, [])

  const collectDeviceData = async (cardNumber: string): Promise<CollectedDeviceData> => {
    if (!isShown.current) return 'left'
    const prefix = prefixOf(cardNumber)
    if (!prefix) return 'noAnswer'
    latest.current.leave()
    const id = latest.current.id + 1
    const answer = await new Promise<CollectedDeviceData>((resolve) => {
      const limit = setTimeout(() => resolve('noAnswer'), patience)
      const settle = (found: CollectedDeviceData) => {
        clearTimeout(limit)
        resolve(found)
      }
      latest.current = { id, leave: () => settle('left') }
      setAttempt({ id, prefix, settle })
    })
    setAttempt((current) => (current?.id === id ? undefined : current))
    return answer
  }

  return {
    collectDeviceData,
    deviceDataPage: attempt ? (
      <DDCWebview
        key={attempt.id}
        Bin={attempt.prefix}
        onSessionIdReady={attempt.settle}
        onFailure={() => attempt.settle('noAnswer')}
      />
    ) : null,
  }
}
