/*
 * Draws an empty view measured in spacing tokens, where a side left out counts as zero.
 */
import { spacing, View, type SpacingToken } from '@/components/design-system'

type Props = { height?: SpacingToken; width?: SpacingToken }

/** Empty room between two blocks. */
export const Spacer = ({ height = 'zero', width = 'zero' }: Props) => (
  <View style={{ height: spacing[height], width: spacing[width] }} />
)
