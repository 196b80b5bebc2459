import { Stack, Text } from '@/components/design-system'

export const BulletedList = ({ listItems }: { listItems: readonly string[] }) => (
  <Stack spacing="sm">
    {listItems.map((item) => (
      <Text key={item}>{`• ${item}`}</Text>
    ))}
  </Stack>
)
