import type { DrawerNavigationProp } from '@react-navigation/drawer'
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { RootStackRoutes, type DrawerParams } from '@/navigation/routes'
import { device } from '@/platform/device'

import { compareVersions } from './compare-versions'
import { useGetMinimumSupportVersionQuery } from './diagnostics-api'

const onlyUpdate = { index: 0, routes: [{ name: RootStackRoutes.ForcedUpdate }] }

/** Holds an app that the server no longer supports on the update screen. Call it within the drawer's screen. */
export const useCheckAppVersions = () => {
  const navigation = useNavigation<DrawerNavigationProp<DrawerParams>>()
  const { data } = useGetMinimumSupportVersionQuery()
  const isOutdated = Boolean(
    data?.minimumVersion && compareVersions(data.minimumVersion, device.appVersion) > 0,
  )

  useEffect(() => {
    if (!isOutdated) return undefined
    navigation.setOptions({ swipeEnabled: false })
    const hold = () => {
      const [rootStack] = navigation.getState().routes
      const [first, ...others] = rootStack?.state?.routes ?? []
      if (!rootStack || (first?.name === RootStackRoutes.ForcedUpdate && !others.length)) return
      navigation.reset({ index: 0, routes: [{ ...rootStack, params: undefined, state: onlyUpdate }] })
    }
    hold()
    // A link or the browser's history may lead elsewhere later.
    return navigation.addListener('state', hold)
  }, [isOutdated, navigation])
}
