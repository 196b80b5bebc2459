import { colours } from '../../tokens/colours'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'

export type LabelAndTextProps = { label?: string | undefined; text?: string | undefined }

export const LabelAndText = ({ label, text }: LabelAndTextProps) => (
  <Stack horizontal spacing="sm" flexS>
    <Text variant="caption" bold color={colours.neutral.charcoal.value}>
      {label}
    </Text>
    <Text variant="caption" color={colours.neutral.charcoal.value}>
      {text}
    </Text>
  </Stack>
)
