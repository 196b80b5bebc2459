import { useEffect, useRef, useState } from 'react'
import { Alert, Linking, Platform } from 'react-native'

import { useToast } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { getDevicePosition } from '@/platform/location'
import { PositionDenied } from '@/platform/location/position-denied'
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
  const latest = useRef(0)

  /** A position that is still on its way is then no longer wanted. */
  const drop = () => {
    latest.current += 1
    setPosition(undefined)
    setIsLocating(false)
  }
  useEffect(
    () => () => {
      latest.current += 1
    },
    [],
  )

  const fail = (error: unknown) => {
    toast.show({ message: t('StoreFinder.geolocationError'), variant: 'error', dismissable: true })
    if (error instanceof Error)
      logErrorToAppInsights({ name: 'Vorne: Geolocation Error', message: error.message })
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
    latest.current += 1
    const mine = latest.current
    setIsLocating(true)
    try {
      const { latitude, longitude } = await getDevicePosition(timeout)
      if (mine !== latest.current) return undefined
      const found = { latitude: String(latitude), longitude: String(longitude) }
      setPosition(found)
      setIsLocating(false)
      return found
    } catch (error) {
      if (mine !== latest.current) return undefined
      setIsLocating(false)
      // No page can open a browser's settings.
      if (error instanceof PositionDenied && Platform.OS !== 'web') offerSettings()
      else fail(error)
      return undefined
    }
  }

  return { position, isLocating, locate, drop }
}
