import { StyleSheet } from 'react-native'

import { colours, ListItem } from '@/components/design-system'
import { useShopAddress } from '@/features/browse/use-shop-address'

import type { ExploreNavItem } from '../explore-menu'

type MenuRowProps = { item: ExploreNavItem; onPress: (item: ExploreNavItem) => void }

export function MenuRow({ item, onPress }: MenuRowProps) {
  const addressOf = useShopAddress()
  return (
    <ListItem
      text={item.title}
      src={item.image}
      labelTextType={item.image ? 'brand' : 'body'}
      showChevron
      hideBottomBorder
      borderRadius={8}
      // The app's own rows stand apart from the shop's.
      backgroundColor={item.onPress ? 'transparent' : colours.neutral.white.value}
      role="button"
      // A row with others below it only opens them.
      href={item.data.length || item.onPress ? undefined : addressOf(item.target?.value, item.title)}
      onPress={() => onPress(item)}
      testID={`list-item-${item.title}`}
      textTestId="explore-nav-item"
      style={styles.row}
    />
  )
}

const styles = StyleSheet.create({ row: { minHeight: 56, paddingVertical: 8, marginBottom: 6 } })
