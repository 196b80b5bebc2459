import { Button, HeaderSummary } from '@/components/design-system'
import { ToolPage } from '@/features/developer/components/tool-page/tool-page'
import { useNavigateToHome } from '@/features/developer/use-navigate-to-home'

export function HoldingScreen() {
  const { handleHomePress } = useNavigateToHome()
  return (
    <ToolPage>
      <HeaderSummary
        heading="Holding screen"
        subheading="A generic holding screen used for navigating to in the absence of other screens"
      />
      <Button label="Go to home screen" onPress={handleHomePress} />
    </ToolPage>
  )
}
