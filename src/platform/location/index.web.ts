import { PositionDenied } from './position-denied'
import type { GetDevicePosition } from './types'

export const getDevicePosition: GetDevicePosition = (timeout) =>
  new Promise((resolve, reject) => {
    // A page that isn't served securely has no location service.
    const service = navigator.geolocation as Geolocation | undefined
    if (!service) reject(new Error('Your browser can’t tell your location'))
    service?.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code, message }) => reject(code === 1 ? new PositionDenied(message) : new Error(message)),
      { timeout, enableHighAccuracy: true, maximumAge: 1000 },
    )
  })
