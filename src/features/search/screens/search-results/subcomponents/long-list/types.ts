import type { ReactElement } from 'react'

export type LongListProps<Item> = {
  testID?: string
  items: Item[]
  keyOf: (item: Item) => string
  columns: number
  /** What the list is about. Another subject is shown from its beginning. */
  subject: string
  /** Another number shows the same subject from its beginning again. */
  opening: number
  renderItem: (item: Item, index: number) => ReactElement
  header: ReactElement
  footer: ReactElement
  /** Shown between the two while there are no items. */
  empty: ReactElement
  /** The shopper is about to see the last item. */
  onEndReached: () => void
}
