import type { ReactNode } from 'react'

import { Button, colours, ShowMoreList, Text, View } from '@/components/design-system'

type SavedListProps<Item> = {
  title: string
  items: Item[]
  renderItem: (item: Item) => ReactNode
  emptyText: string
  /** Stands in place of the list. */
  instead?: ReactNode
  addLabel: string
  onAddPress: () => void
  testID: string
  addTestID: string
}

/** What a customer has saved of one kind, with the button that adds another. */
export const SavedList = <Item,>({
  title,
  items,
  renderItem,
  emptyText,
  instead,
  addLabel,
  onAddPress,
  testID,
  addTestID,
}: SavedListProps<Item>) => (
  <View padding="lg" borderRadius={8} bgColor={colours.neutral.white.value} gap="xl" testID={testID}>
    <Text variant="subheading" accessibilityRole="header">
      {title}
    </Text>
    {instead ?? (
      <ShowMoreList
        data={items}
        renderItem={renderItem}
        showMoreThreshold={2}
        ListEmptyComponent={() => <Text variant="caption">{emptyText}</Text>}
      />
    )}
    <Button
      variant="outlined"
      label={addLabel}
      iconName="PlusCircleFill"
      iconOnRight
      onPress={onAddPress}
      testID={addTestID}
    />
  </View>
)
