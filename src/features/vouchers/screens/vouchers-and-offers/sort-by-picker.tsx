import { colours, View } from '@/components/design-system'
import { SortPicker } from '@/components/sort-picker/sort-picker'
import { useTranslation } from '@/i18n/use-translation'

import type { SortBy } from './in-order'

const items = [
  { label: 'Newest to oldest', value: 'newest' },
  { label: 'Expiring soon', value: 'expiring' },
]

type SortByPickerProps = { sortBy: SortBy; setSortBy: (sortBy: SortBy) => void }

export function SortByPicker({ sortBy, setSortBy }: SortByPickerProps) {
  const { t } = useTranslation()
  return (
    <View width={180} height={40} borderRadius={20} borderWidth={1} borderColor={colours.neutral.smoke.value}>
      <SortPicker
        label={t('VouchersAndOffers.sort')}
        items={items}
        value={sortBy}
        onChange={(value) => setSortBy(value === 'expiring' ? value : 'newest')}
      />
    </View>
  )
}
