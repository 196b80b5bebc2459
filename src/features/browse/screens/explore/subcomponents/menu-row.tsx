import { StyleSheet } from 'react-native'

import { colours, ListItem } from '@/components/design-system'
import { useShopAddress } from '@/features/browse/use-shop-address'
import { useAddress } from '@/navigation/open'

import type { ExploreNavItem } from '../explore-menu'

type MenuRowProps = { item: ExploreNavItem; onPress: (item: ExploreNavItem) => void }

export function MenuRow({ item, onPress }: MenuRowProps) {
  const addressOf = useAddress()
  const shopAddressOf = useShopAddress()
  const { destination, data, target, title } = item
  const href = destination ? addressOf(destination) : shopAddressOf(target?.value, title)
  return (
    <ListItem
      text={item.title}
      src={item.image}
      labelTextType={item.image ? 'brand' : 'body'}
      showChevron
      hideBottomBorder
      borderRadius={8}
      // The app's own rows stand apart from the shop's.
      backgroundColor={item.destination ? 'transparent' : colours.neutral.white.value}
      role="button"
      // A row with others below it only opens them.
      href={data.length ? undefined : href}
      onPress={() => onPress(item)}
      testID={`list-item-${item.title}`}
      textTestId="explore-nav-item"
      style={styles.row}
    />
  )
}

const styles = StyleSheet.create({ row: { minHeight: 56, paddingVertical: 8, marginBottom: 6 } })
