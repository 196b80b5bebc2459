import { useEffect, useState } from 'react'
import { SafeAreaView } from 'react-native-safe-area-context'

import { Button, colours, Stack, Text } from '@/components/design-system'
import { useNavigateToHome } from '@/features/developer/use-navigate-to-home'
import { analyticsService } from '@/platform/analytics'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Shows the id under which the analytics service knows this installation. */
export function FirebaseDebugging() {
  const { handleHomePress } = useNavigateToHome()
  const [instanceId, setInstanceId] = useState('')
  useEffect(() => {
    analyticsService.getAppInstanceId().then(setInstanceId, logErrorToAppInsights)
  }, [])
  return (
    <SafeAreaView style={{ flex: 1, padding: 16, backgroundColor: colours.neutral.white.value }}>
      <Stack flex spacing="lg" splitAfter={2} width="100%" maxWidth={480} alignSelf="center">
        <Text variant="heading_3">Firebase Instance ID:</Text>
        <Text selectable>{instanceId}</Text>
        <Button label="Back to home" onPress={handleHomePress} />
      </Stack>
    </SafeAreaView>
  )
}
