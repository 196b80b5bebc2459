type DevicePosition = { latitude: number; longitude: number }

/** Asks for the permission where it is needed. Rejects when there is no position in that many milliseconds. */
export type GetDevicePosition = (timeout: number) => Promise<DevicePosition>
