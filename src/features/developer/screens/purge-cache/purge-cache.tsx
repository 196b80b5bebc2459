import { Button, Text } from '@/components/design-system'
import { ToolPage } from '@/features/developer/components/tool-page/tool-page'
import { useNavigateToHome } from '@/features/developer/use-navigate-to-home'
import { mmkvStorage } from '@/store/storage'

/** Empties the encrypted storage. The running app keeps its state. */
export function PurgeCache() {
  const { handleHomePress } = useNavigateToHome()
  return (
    <ToolPage>
      <Text>Clear local storage cache</Text>
      <Button label="Purge Cache" onPress={() => void mmkvStorage.clearAll()} />
      <Button label="Navigate Home" onPress={handleHomePress} />
    </ToolPage>
  )
}
