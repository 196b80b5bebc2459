import type { DeviceData } from '@/api/contract/checkout'

export type OnSessionIdReady = (deviceData: DeviceData) => void

const read = (message: string): unknown => {
  try {
    return JSON.parse(message)
  } catch {
    return undefined
  }
}

const isDeviceData = (record: unknown): record is DeviceData =>
  typeof record === 'object' &&
  record !== null &&
  'ddcSessionId' in record &&
  typeof record.ddcSessionId === 'string'

/** Hands the page's first answer on. All else that the page posts is left alone. */
export const createOnMessage = (onSessionIdReady?: OnSessionIdReady) => {
  let isAnswered = false
  return (message: string) => {
    const record = read(message)
    if (isAnswered || !isDeviceData(record)) return
    isAnswered = true
    onSessionIdReady?.(record)
  }
}
