import { useEffect, useRef, useState } from 'react'

import type { DeviceData } from '@/api/contract/checkout'

import type { OnSessionIdReady } from '../../../../components/device-data/create-on-message'

type Attempt = { ddcPan: string; handleDDCSessionIDReady: OnSessionIdReady }

const patience = 20_000

/** Has the issuer's page collect the device's data. Without an answer in good time there is none. */
export const useDeviceData = () => {
  const [attempt, setAttempt] = useState<Attempt>()
  const abandon = useRef<(() => void) | undefined>(undefined)
  const hasLeft = useRef(false)
  useEffect(() => {
    hasLeft.current = false
    return () => {
      hasLeft.current = true
      abandon.current?.()
    }
  }, [])

  const collectDeviceData = async (ddcPan: string) => {
    const deviceData = await new Promise<DeviceData | undefined>((resolve) => {
      const limit = setTimeout(() => resolve(undefined), patience)
      const settle = (answer?: DeviceData) => {
        clearTimeout(limit)
        resolve(answer)
      }
      abandon.current = settle
      setAttempt({ ddcPan, handleDDCSessionIDReady: settle })
    })
    setAttempt(undefined)
    return deviceData
  }

  return { ...attempt, collectDeviceData, hasLeftStep: () => hasLeft.current }
}
