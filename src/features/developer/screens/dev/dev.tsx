import { Button } from '@/components/design-system'
import { ToolPage } from '@/features/developer/components/tool-page/tool-page'

import { useDevScreen } from './use-dev-screen'

/** Shortcuts for whoever works on the app. */
export function Dev() {
  const { handleHomePress, handleListerPress } = useDevScreen()
  return (
    <ToolPage>
      <Button label="Back to home" onPress={handleHomePress} />
      <Button label="View product lister" onPress={handleListerPress} />
    </ToolPage>
  )
}
