import { useState, type ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { pluralize, Skeleton, spacing, Text, View, type SkeletonBox } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { Trans } from '@/i18n/trans'

import { inOrder, type SortBy } from './in-order'
import { SortByPicker } from './sort-by-picker'

const box = (height: number): SkeletonBox => ({ height, marginTop: 16, marginHorizontal: 16 })
export const vouchersAndOffersSkeleton = [50, 164, 164, 164].map(box)

type TicketListProps<Item> = {
  testID: string
  isLoading: boolean
  items: Item[]
  /** The text that counts them, and what one of them is called. */
  count: { text: TextKey; noun: string }
  renderItem: (item: Item) => ReactNode
  whenEmpty: ReactNode
}

/** Tickets under each other, with their number and the order that is asked for. */
export function TicketList<Item extends { validity?: string | undefined }>({
  testID,
  isLoading,
  items,
  count,
  renderItem,
  whenEmpty,
}: TicketListProps<Item>) {
  const [sortBy, setSortBy] = useState<SortBy>('newest')
  return (
    <ScrollView testID={testID} contentContainerStyle={{ flexGrow: 1, paddingBottom: spacing.mega }}>
      <View column="form">
        <Skeleton isLoading={isLoading} layout={vouchersAndOffersSkeleton}>
          {items.length ? (
            <View paddingHorizontal="lg" gap="lg">
              <View row centerV justifyContent="space-between" gap="sm">
                <Text style={{ flex: 1 }}>
                  <Trans
                    i18nKey={count.text}
                    values={{ count: items.length, pluralizedResult: pluralize(items.length, count.noun) }}
                    components={{ Bold: <Text bold /> }}
                  />
                </Text>
                <SortByPicker sortBy={sortBy} setSortBy={setSortBy} />
              </View>
              {inOrder(items, sortBy).map(renderItem)}
            </View>
          ) : (
            whenEmpty
          )}
        </Skeleton>
      </View>
    </ScrollView>
  )
}
