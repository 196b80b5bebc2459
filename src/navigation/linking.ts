import type { LinkingOptions } from '@react-navigation/native'
import { Linking } from 'react-native'

import { clearTheWay } from './give-way'
import { stateFromLink } from './links'
import type { DrawerParams } from './routes'
import { openFromState } from './state-for'

const prefix = 'vorne://'

export const linking: LinkingOptions<DrawerParams> = {
  prefixes: [prefix],
  getStateFromPath: stateFromLink,
  getActionFromState: openFromState,
  // Otherwise a phone that takes long to name the link that starts the app is not waited for.
  getInitialURL: () => Linking.getInitialURL(),
  subscribe: (open) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // Others bring an answer, such as that of the sign-in page.
      const opensScreen = url.startsWith(prefix) && stateFromLink(url.slice(prefix.length))
      if (opensScreen) void clearTheWay().then(() => open(url))
    })
    return () => subscription.remove()
  },
}
