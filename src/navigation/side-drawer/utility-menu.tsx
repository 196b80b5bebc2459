import { ListItem, type IconName } from '@/components/design-system'

import { useOpen } from '../open'
import type { DevStackParams } from '../routes'

const tools: { text: string; icon: IconName; screen: keyof DevStackParams }[] = [
  { text: 'Developer Playground', icon: 'CatOutline', screen: 'Dev' },
  { text: 'Firebase Debugging', icon: 'InsectOutline', screen: 'FirebaseDebugging' },
  { text: 'Purge Offline Cache', icon: 'WarningOutline', screen: 'Purge Offline Cache' },
]

/** The ways to the developers' tools. */
export function UtilityMenu() {
  const open = useOpen()
  return tools.map(({ text, icon, screen }) => (
    <ListItem key={screen} text={text} leftIconName={icon} onPress={() => open(screen)} />
  ))
}
