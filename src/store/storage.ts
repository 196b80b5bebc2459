import { useEffect, useState } from 'react'

import { createSecureStorage } from '@/platform/storage'

/** Holds the persisted part of the store, and flags that outlive a start. */
export const mmkvStorage = createSecureStorage('app')

/** Under it lies the persisted part of the store. */
export const stateKey = 'root'

/** A flag of the encrypted store, bound to a component. Until it has been read it has no value. */
export const useStoredFlag = (key: string, whenAbsent: boolean) => {
  const [flag, setFlag] = useState<boolean>()
  useEffect(() => {
    let isCurrent = true
    void mmkvStorage.getItem(key).then((text) => {
      if (isCurrent) setFlag((changed) => changed ?? (text === null ? whenAbsent : text === 'true'))
    })
    return () => {
      isCurrent = false
    }
  }, [key, whenAbsent])
  const change = (value: boolean) => {
    setFlag(value)
    void mmkvStorage.setItem(key, String(value))
  }
  return [flag, change] as const
}
