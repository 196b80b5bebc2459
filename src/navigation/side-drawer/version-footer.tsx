import { Pressable } from 'react-native'

import { colours, spacing, Text } from '@/components/design-system'
import { device } from '@/platform/device'

type VersionFooterProps = {
  onPress: () => void
  sessionCorrelationId?: string
  principalCorrelationId?: string
}

const grey = colours.neutral.silver.value

/** What customer service asks for: the version, and the ids that a problem is found by. */
export const VersionFooter = ({
  onPress,
  sessionCorrelationId,
  principalCorrelationId,
}: VersionFooterProps) => (
  <Pressable
    onPress={onPress}
    testID="side-drawer-version-wrapper"
    style={{ alignItems: 'center', padding: 16, paddingTop: 32, gap: spacing.xxs }}
  >
    <Text variant="button" color={grey}>
      App Version: {device.appVersion}
    </Text>
    <Text variant="button" color={grey}>
      Build Number: {device.buildNumber}
    </Text>
    {sessionCorrelationId ? (
      <Text variant="legal" color={grey} textAlign="center" testID="session">
        Session: {sessionCorrelationId}
      </Text>
    ) : null}
    {principalCorrelationId ? (
      <Text variant="legal" color={grey} textAlign="center" testID="principal-session">
        Principle Session: {principalCorrelationId}
      </Text>
    ) : null}
  </Pressable>
)
