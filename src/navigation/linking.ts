import type { LinkingOptions } from '@react-navigation/native'

import { stateFromLink } from './links'
import type { DrawerParams } from './routes'
import { openFromState } from './state-for'

export const linking: LinkingOptions<DrawerParams> = {
  prefixes: ['vorne://'],
  getStateFromPath: stateFromLink,
  getActionFromState: openFromState,
}
