import { colours } from '../../tokens/colours'
import { Stack } from '../stack/stack'
import { Badge } from './badge'

export default [
  {
    name: 'count, tick, wide, shadow',
    element: (
      <Stack horizontal spacing="lg" centerV>
        <Badge label="3" bold />
        <Badge iconName="TickFill" />
        <Badge label="12" width={28} height={28} color={colours.promotion.base.value} bold />
        <Badge label="2" width={28} height={28} color="#FFFFFF" textColor={colours.brand.dark.value} shadow />
      </Stack>
    ),
  },
]
