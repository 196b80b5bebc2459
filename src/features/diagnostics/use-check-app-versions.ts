import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { RootStackRoutes } from '@/navigation/routes'
import { device } from '@/platform/device'

import { compareVersions } from './compare-versions'
import { useGetMinimumSupportVersionQuery } from './diagnostics-api'

/** Holds an app that the server no longer supports on the update screen. Call it within the drawer's screen. */
export const useCheckAppVersions = () => {
  const navigation = useNavigation()
  const { data } = useGetMinimumSupportVersionQuery()
  useEffect(() => {
    if (!data?.minimumVersion || compareVersions(data.minimumVersion, device.appVersion) <= 0) return
    navigation.setOptions({ swipeEnabled: false })
    // The drawer hands this on to the root stack, which is left with this one screen.
    navigation.reset({ index: 0, routes: [{ name: RootStackRoutes.ForcedUpdate }] } as never)
  }, [data, navigation])
}
