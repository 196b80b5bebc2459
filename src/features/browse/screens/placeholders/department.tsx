import { Text, View } from '@/components/design-system'
import type { RouteOf } from '@/navigation/routes'

export const Department = ({ route }: { route: RouteOf<'Department'> }) => (
  <View flex padding="xxl">
    <Text variant="heading_2" accessibilityRole="header">
      {route.params.department}
    </Text>
  </View>
)
