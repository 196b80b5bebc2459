import { useState } from 'react'
import { Alert, Linking, Platform } from 'react-native'

import { useToast } from '@/components/design-system'
import { useLatest } from '@/components/use-latest'
import { useTranslation } from '@/i18n/use-translation'
import { getDevicePosition } from '@/platform/location'
import { PositionDenied, reasonOf } from '@/platform/location/failures'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Decimal degrees as texts. */
export type Position = { latitude: string; longitude: string }

const timeout = 20_000

/** The device's position, and what to do when it can't be had. */
export const usePosition = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const [position, setPosition] = useState<Position>()
  const [isLocating, setIsLocating] = useState(false)
  const begin = useLatest()

  /** A position that is still on its way is then no longer wanted. */
  const drop = () => {
    begin()
    setPosition(undefined)
    setIsLocating(false)
  }

  const fail = (error: unknown) => {
    toast.show({ message: t('StoreFinder.geolocationError'), variant: 'error', dismissable: true })
    logErrorToAppInsights({ name: 'Vorne: Geolocation Error', message: reasonOf(error) })
  }

  const offerSettings = () =>
    Alert.alert(
      t('StoreFinder.GeolocationPermissions.permissionDeniedTitle'),
      t('StoreFinder.GeolocationPermissions.permissionDeniedMessage'),
      [
        { text: t('StoreFinder.GeolocationPermissions.cancelButton'), style: 'cancel' },
        {
          text: t('StoreFinder.GeolocationPermissions.openSettingsButton'),
          onPress: () => void Linking.openSettings().catch(fail),
        },
      ],
    )

  /** Gives nothing when there is no position, or when it came too late. */
  const locate = async () => {
    const isLatest = begin()
    setIsLocating(true)
    try {
      const { latitude, longitude } = await getDevicePosition(timeout)
      if (!isLatest()) return undefined
      const found = { latitude: String(latitude), longitude: String(longitude) }
      setPosition(found)
      setIsLocating(false)
      return found
    } catch (error) {
      if (!isLatest()) return undefined
      setIsLocating(false)
      // No page can open a browser's settings.
      if (error instanceof PositionDenied && Platform.OS !== 'web') offerSettings()
      else fail(error)
      return undefined
    }
  }

  return { position, isLocating, locate, drop }
}
