import type { LinkingOptions } from '@react-navigation/native'

import { addressOf, stateFromAddress } from './addresses'
import { stateFromLink } from './links'
import type { DrawerParams } from './routes'
import { openFromState } from './state-for'

/** In a browser every screen has an address, beside the links that phones know. */
export const linking: LinkingOptions<DrawerParams> = {
  prefixes: ['vorne://'],
  getStateFromPath: (path) => stateFromLink(path) ?? stateFromAddress(path),
  getPathFromState: addressOf,
  getActionFromState: openFromState,
}
