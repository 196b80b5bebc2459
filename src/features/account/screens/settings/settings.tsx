import { Text, View } from '@/components/design-system'

export const Settings = () => (
  <View testID="settings-screen">
    <Text>Settings placeholder</Text>
  </View>
)
