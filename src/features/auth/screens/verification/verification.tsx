import { Text, View } from '@/components/design-system'

export const Verification = () => (
  <View flex>
    <Text>Verification Landing Screen</Text>
  </View>
)
