import { inTime } from '../in-time'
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
  const { coords } = await inTime(position, timeout, positionTooLate)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
