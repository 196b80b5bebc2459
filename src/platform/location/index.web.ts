import { PositionDenied, positionNotFound, positionTooLate } from './failures'
import type { GetDevicePosition } from './types'

const failureOf = (cause: GeolocationPositionError) => {
  if (cause.code === cause.PERMISSION_DENIED) return new PositionDenied(cause)
  return cause.code === cause.TIMEOUT ? positionTooLate(cause) : positionNotFound(cause)
}

export const getDevicePosition: GetDevicePosition = (timeout) =>
  new Promise((resolve, reject) => {
    // A page that isn't served securely has no location service.
    const service = navigator.geolocation as Geolocation | undefined
    if (!service) reject(new Error('Your browser can’t tell your location'))
    service?.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      (error) => reject(failureOf(error)),
      { timeout, enableHighAccuracy: true, maximumAge: 1000 },
    )
  })
