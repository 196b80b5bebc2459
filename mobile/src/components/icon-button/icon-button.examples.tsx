import { Stack } from '../stack/stack'
import { IconButton, type IconButtonVariant } from './icon-button'

const variants: IconButtonVariant[] = ['outlined', 'filled', 'ghost', 'elevated']

export default [
  ...([false, true] as const).map((disabled) => ({
    name: disabled ? 'disabled' : 'enabled',
    element: (
      <Stack horizontal spacing="lg">
        {variants.map((variant) => (
          <IconButton key={variant} variant={variant} disabled={disabled} accessibilityLabel={variant} />
        ))}
        <IconButton size="small" disabled={disabled} accessibilityLabel="small" />
      </Stack>
    ),
  })),
]
