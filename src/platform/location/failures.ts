/** Each tells the customer what is wrong; what the system said of it is the cause. */
const failure = (message: string) => (cause?: unknown) => new Error(message, { cause })

export const positionNotFound = failure('Your location could not be found')
export const positionTooLate = failure('Your location took too long to find')

/** The person, or the device's settings, keeps the position from the app. */
export class PositionDenied extends Error {
  override name = 'PositionDenied'

  constructor(cause?: unknown) {
    super('The app may not use your location', { cause })
  }
}

/** For the records: the system's own words, where it had some. */
export const reasonOf = (thrown: unknown) => {
  const { message, cause } = thrown as Error
  return (cause as Partial<Error> | undefined)?.message || message
}
