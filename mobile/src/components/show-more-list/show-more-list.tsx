import { Fragment, useState, type ComponentType, type ReactNode } from 'react'

import { ShowMoreButton, type ShowMoreButtonProps } from '../show-more-button/show-more-button'
import { Stack } from '../stack/stack'
import { View } from '../view/view'

export type ShowMoreListProps<Item> = Pick<ShowMoreButtonProps, 'mode' | 'translationStrings'> & {
  data: Item[]
  renderItem: (item: Item, index: number) => ReactNode
  showMoreThreshold?: number | undefined
  defaultExpanded?: boolean | undefined
  /** Finds the item that has to be in sight always: the list starts open for it, and closes around it. */
  isChosen?: ((item: Item) => boolean) | undefined
  /** Stands under the items of the full list. */
  footerComponent?: ReactNode
  ListEmptyComponent?: ComponentType | undefined
}

/** A list that shows its first items until the person asks for the rest. */
export function ShowMoreList<Item>({
  data,
  renderItem,
  showMoreThreshold = 1,
  defaultExpanded = false,
  isChosen,
  footerComponent,
  ListEmptyComponent,
  mode,
  translationStrings,
}: ShowMoreListProps<Item>) {
  const chosen = isChosen ? data.findIndex(isChosen) : -1
  const isChosenFurtherDown = chosen >= showMoreThreshold
  const [expanded, setExpanded] = useState(defaultExpanded || isChosenFurtherDown)
  if (data.length === 0) return ListEmptyComponent ? <ListEmptyComponent /> : null

  const hasMore = data.length > showMoreThreshold
  const isShown = (index: number) =>
    expanded || index === chosen || index < showMoreThreshold - Number(isChosenFurtherDown)
  return (
    <View testID="show-more-list-container">
      <Stack spacing="lg">
        {data.map((item, index) =>
          isShown(index) ? <Fragment key={index}>{renderItem(item, index)}</Fragment> : null,
        )}
        {!hasMore || expanded ? footerComponent : null}
      </Stack>
      {hasMore ? (
        <ShowMoreButton
          variant="caption"
          mode={mode}
          translationStrings={translationStrings}
          expanded={expanded}
          handleShowMorePress={() => setExpanded(!expanded)}
          containerStyle={{ marginTop: 20 }}
        />
      ) : null}
    </View>
  )
}
