import type { DrawerNavigationProp } from '@react-navigation/drawer'
import { CommonActions, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { RootStackRoutes } from '@/navigation/routes'
import type { DrawerParams } from '@/navigation/routes'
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

  console.log('CHK', JSON.stringify(data), isOutdated)
  useEffect(() => {
    if (!isOutdated) return undefined
    navigation.setOptions({ swipeEnabled: false })
    const hold = () => {console.log('HOLD', JSON.stringify(navigation.getState()))
      const rootStack = navigation.getState().routes[0]?.state
      const [first, ...others] = rootStack?.routes ?? []
      if (!rootStack?.key || (first?.name === RootStackRoutes.ForcedUpdate && !others.length)) return
      navigation.dispatch({ ...CommonActions.reset(onlyUpdate), target: rootStack.key })
    }
    hold()
    // A link or the browser's history may lead elsewhere later.
    return navigation.addListener('state', hold)
  }, [isOutdated, navigation])
}
