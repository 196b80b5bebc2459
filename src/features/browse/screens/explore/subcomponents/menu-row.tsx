import { StyleSheet } from 'react-native'

import { colours, ListItem } from '@/components/design-system'

import type { ExploreNavItem } from '../explore-menu'

type MenuRowProps = { item: ExploreNavItem; onPress: (item: ExploreNavItem) => void }

export const MenuRow = ({ item, onPress }: MenuRowProps) => (
  <ListItem
    text={item.title}
    src={item.image}
    labelTextType={item.image ? 'brand' : 'body'}
    showChevron
    hideBottomBorder
    borderRadius={8}
    // The app's own rows stand apart from the shop's.
    backgroundColor={item.onPress ? 'transparent' : colours.neutral.white.value}
    onPress={() => onPress(item)}
    testID={`list-item-${item.title}`}
    textTestId="explore-nav-item"
    style={styles.row}
  />
)

const styles = StyleSheet.create({ row: { minHeight: 56, paddingVertical: 8, marginBottom: 6 } })
