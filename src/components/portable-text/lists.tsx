/*
 * Draws bulleted and numbered lists, which may stand directly among the items of another list.
 * Each list shares its entries through `Entries`, and a numbered item reads them there to find its
 * own number.
 */
import type { PortableTextListComponent, PortableTextListItemComponent } from '@portabletext/react'
import { createContext, use, type ReactNode } from 'react'
import { View } from 'react-native'

import { Text } from '@/components/design-system'

import { listStyles } from './styles'

const indent = 16

/** What stands in the present list: its items, and the lists within it. */
const Entries = createContext<{ _type: string }[]>([])

export const DefaultList: PortableTextListComponent = ({ value, children }) => {
  const { level } = value
  // Indents add up: a list at level 2 has 32 of its own within its parent's 16, so it starts at
  // 48.
  return (
    <Entries value={value.children}>
      <View style={[{ paddingLeft: indent * level }, level === 1 && listStyles.outermost]}>{children}</View>
    </Entries>
  )
}

const Item = ({ marker, children }: { marker: string; children?: ReactNode }) => (
  <View style={listStyles.item}>
    <Text bold style={listStyles.marker}>
      {marker}
    </Text>
    <View style={listStyles.content}>
      <Text>{children}</Text>
    </View>
  </View>
)

const NumberedItem: PortableTextListItemComponent = ({ children, index }) => {
  // `index` also counts the lists before an item. After one item and one inner list it is 2, and 2
  // + 1 - 1 gives the marker "2. ".
  const inner = use(Entries)
    .slice(0, index)
    .filter(({ _type }) => _type !== 'block')
  return <Item marker={`${index + 1 - inner.length}. `}>{children}</Item>
}

export const defaultListItems: Record<'bullet' | 'number', PortableTextListItemComponent> = {
  bullet: ({ children }) => <Item marker="·">{children}</Item>,
  number: NumberedItem,
}
