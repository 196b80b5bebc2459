import { colours } from '../../tokens/colours'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'

export type BasicTileProps = { title?: string; subtitle?: string; testID?: string }

export const BasicTile = ({ title, subtitle, testID }: BasicTileProps) => (
  <Stack
    spacing="xs"
    padding="lg"
    borderWidth={1}
    borderRadius={8}
    borderColor={colours.neutral.smoke.value}
    testID={testID}
  >
    {title ? (
      <Text type="brand" variant="subheading" medium textAlign="center">
        {title}
      </Text>
    ) : null}
    {subtitle ? <Text textAlign="center">{subtitle}</Text> : null}
  </Stack>
)
