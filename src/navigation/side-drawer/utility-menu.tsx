import { ListItem } from '@/components/design-system'
import type { IconName } from '@/components/design-system'

import type { DevStackParams } from '../routes'
import { openFromDrawer } from './open-from-drawer'
import type { DrawerNavigation } from './open-from-drawer'

const tools: { text: string; icon: IconName; screen: keyof DevStackParams }[] = [
  { text: 'Developer Playground', icon: 'CatOutline', screen: 'Dev' },
  { text: 'Firebase Debugging', icon: 'InsectOutline', screen: 'FirebaseDebugging' },
  { text: 'Purge Offline Cache', icon: 'WarningOutline', screen: 'Purge Offline Cache' },
]

/** The ways to the developers' tools. */
export const UtilityMenu = ({ navigation }: { navigation: DrawerNavigation }) =>
  tools.map(({ text, icon, screen }) => (
    <ListItem
      key={screen}
      text={text}
      leftIconName={icon}
      onPress={() => openFromDrawer(navigation, 'DevStack', { screen })}
    />
  ))
