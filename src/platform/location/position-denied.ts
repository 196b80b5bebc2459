/** The person, or the device's settings, keeps the position from the app. */
export class PositionDenied extends Error {
  override name = 'PositionDenied'
}
