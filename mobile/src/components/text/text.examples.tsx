import { Stack } from '../stack/stack'
import { Text, type TextVariant } from './text'

const variants: (TextVariant | undefined)[] = [
  ...(['heading_1', 'heading_2', 'heading_3', 'subheading', undefined] as const),
  ...(['button', 'caption', 'legal'] as const),
]

export default [
  ...(['body', 'brand'] as const).map((type) => ({
    name: `type ${type}`,
    element: (
      <Stack spacing="sm">
        {variants.map((variant) => (
          <Text key={variant ?? 'body'} variant={variant} type={type}>
            {variant ?? 'body'}: Grain-free salmon, £12.50
          </Text>
        ))}
      </Stack>
    ),
  })),
  {
    name: 'weights and marks',
    element: (
      <Text>
        Regular, <Text medium>medium</Text>, <Text semiBold>semi-bold</Text>, <Text bold>bold</Text>,{' '}
        <Text italic>italic</Text> and{' '}
        <Text underline onPress={() => undefined}>
          a link
        </Text>
      </Text>
    ),
  },
]
