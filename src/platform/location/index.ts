import { PositionDenied } from './position-denied'
import type { GetDevicePosition } from './types'

export const getDevicePosition: GetDevicePosition = async (timeout) => {
  const { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } =
    await import('expo-location')
  const { granted } = await requestForegroundPermissionsAsync()
  if (!granted) throw new PositionDenied('The app may not use your location')
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Your location took too long to find')), timeout)
  })
  try {
    const { coords } = await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), tooLate])
    return { latitude: coords.latitude, longitude: coords.longitude }
  } finally {
    clearTimeout(timer)
  }
}
