import { PositionDenied, positionNotFound, positionTooLate } from './failures'
import type { GetDevicePosition } from './types'

export const getDevicePosition: GetDevicePosition = async (timeout) => {
  const { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } =
    await import('expo-location')
  const { granted } = await requestForegroundPermissionsAsync()
  if (!granted) throw new PositionDenied()
  const position = getCurrentPositionAsync({ accuracy: Accuracy.High }).catch((cause: unknown) => {
    throw positionNotFound(cause)
  })
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(positionTooLate()), timeout)
  })
  try {
    const { coords } = await Promise.race([position, tooLate])
    return { latitude: coords.latitude, longitude: coords.longitude }
  } finally {
    clearTimeout(timer)
  }
}
