import type { PortableTextListComponent, PortableTextListItemComponent } from '@portabletext/react'
import type { ReactNode } from 'react'
import { View } from 'react-native'

import { Text } from '@/components/design-system'

import { listStyles } from './styles'

const indent = 16

export const DefaultList: PortableTextListComponent = ({ value: { level = 1 }, children }) => (
  <View style={[{ paddingLeft: indent * level }, level === 1 && listStyles.outermost]}>{children}</View>
)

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

export const defaultListItems: Record<'bullet' | 'number', PortableTextListItemComponent> = {
  bullet: ({ children }) => <Item marker="·">{children}</Item>,
  number: ({ children, index }) => <Item marker={`${index + 1}. `}>{children}</Item>,
}
