import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { pluralize, Skeleton, spacing, Text, View, type SkeletonBox } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { Trans } from '@/i18n/trans'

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

/** Tickets under each other, with their number. */
export function TicketList<Item>({
  testID,
  isLoading,
  items,
  count,
  renderItem,
  whenEmpty,
}: TicketListProps<Item>) {
  return (
    <ScrollView testID={testID} contentContainerStyle={{ flexGrow: 1, paddingBottom: spacing.mega }}>
      <View column="form">
        <Skeleton isLoading={isLoading} layout={vouchersAndOffersSkeleton}>
          {items.length ? (
            <View paddingHorizontal="lg" gap="lg">
              <Text>
                <Trans
                  i18nKey={count.text}
                  values={{ count: items.length, pluralizedResult: pluralize(items.length, count.noun) }}
                  components={{ Bold: <Text bold /> }}
                />
              </Text>
              {items.map(renderItem)}
            </View>
          ) : (
            whenEmpty
          )}
        </Skeleton>
      </View>
    </ScrollView>
  )
}
