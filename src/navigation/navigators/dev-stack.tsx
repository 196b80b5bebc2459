import type { DevStackParams } from '../routes'
import { createStack } from './create-stack'

/** The developers' tools. */
export const DevStack = createStack<DevStackParams>({
  route: 'DevStack',
  first: 'Dev',
  screens: { Dev: {}, FirebaseDebugging: {}, HoldingScreen: {}, CmsTesting: {}, 'Purge Offline Cache': {} },
})
