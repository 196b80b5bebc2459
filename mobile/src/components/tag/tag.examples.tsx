import { Stack } from '../stack/stack'
import { Tag, type TagTheme } from './tag'

const labels: [TagTheme, string][] = [
  ['brand', 'New'],
  ['brandDark', 'Your store'],
  ['oos', 'Out of stock'],
  ['promotion', 'Save 20%'],
  ['health', 'Health plan'],
  ['subscription', 'tidewell'],
  ['expired', 'Expired'],
]

export default [
  {
    name: 'themes',
    element: (
      <Stack spacing="sm">
        {labels.map(([theme, label]) => (
          <Tag key={theme} theme={theme} label={label} />
        ))}
      </Stack>
    ),
  },
  {
    name: 'small, flush, icon',
    element: (
      <Stack horizontal spacing="sm">
        <Tag size="small" theme="promotion" label="3 for 2" iconName="GiftTagFill" />
        <Tag size="small" flush theme="subscription" label="tidewell" iconName="TidewellFill" />
      </Stack>
    ),
  },
]
