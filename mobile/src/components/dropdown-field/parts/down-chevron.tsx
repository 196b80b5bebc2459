import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'
import { Stack } from '../../stack/stack'

type DownChevronProps = { hasError: boolean; disabled: boolean }

export const DownChevron = ({ hasError, disabled }: DownChevronProps) => (
  <Stack horizontal spacing="sm">
    {hasError && !disabled ? (
      <Icon
        name="WarningOutline"
        width={16}
        height={16}
        color={colours.error.base.value}
        testID="error-icon"
      />
    ) : null}
    {disabled ? null : (
      <Icon name="ChevronDownOutline" width={16} height={16} color={colours.neutral.silver.value} />
    )}
  </Stack>
)
