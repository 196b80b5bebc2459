import { Platform, Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { hexToRGBA } from '../../utilities/hex-to-rgba'
import { Expandable } from '../expandable/expandable'
import { ExpandableContent } from '../expandable/expandable-content'
import { ExpandableHeader } from '../expandable/expandable-header'
import type { IconName } from '../icon/icon'
import { ListItem } from '../list-item/list-item'
import { Text } from '../text/text'
import { View } from '../view/view'
import { useAccountMenu } from './hooks/use-account-menu'

export type AccountMenuEntry = { id: string; title: string; icon?: { name: IconName } | undefined }

export type AccountMenuProps<Entry extends AccountMenuEntry> = {
  /** The greeting above the menu. */
  header: string
  menuList: Entry[]
  selectedItem: Entry
  onSelect: (entry: Entry) => void
}

/** The drop-down that changes between the sections of the account. It lies over the top of its parent. */
export function AccountMenu<Entry extends AccountMenuEntry>({
  header,
  menuList,
  selectedItem,
  onSelect,
}: AccountMenuProps<Entry>) {
  const { isExpanded, handleHeaderPress, handleMenuItemOnPress, handleClose } = useAccountMenu({ onSelect })
  const closeByKeyboard: object = {
    onKeyDown: (event: { key: string }) => {
      if (event.key === 'Escape') handleClose()
    },
    // Whoever goes on with the Tab key shall see where they are.
    onBlur: ({ currentTarget, relatedTarget }: { currentTarget: Node; relatedTarget: Node | null }) => {
      if (relatedTarget && !currentTarget.contains(relatedTarget)) handleClose()
    },
  }
  return (
    <View
      absolute
      width="100%"
      height="100%"
      zIndex={isExpanded ? 10 : 0}
      style={styles.layer}
      {...(Platform.OS === 'web' && isExpanded && closeByKeyboard)}
    >
      <View
        absolute
        top={0}
        width="100%"
        height={86}
        bgColor={colours.brand.dark.value}
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
      />
      {isExpanded ? (
        <Pressable
          onPress={handleClose}
          // The keyboard closes the menu by its header, by Escape or by leaving it.
          tabIndex={-1}
          accessibilityRole="button"
          accessibilityLabel="Close menu from backdrop"
          accessibilityHint="Press on backdrop to close menu"
          style={[StyleSheet.absoluteFill, { backgroundColor: hexToRGBA(colours.neutral.black.value, 0.5) }]}
        />
      ) : null}
      <View style={styles.card} testID="account-menu">
        <View padding="md" borderBottomWidth={1} borderColor={colours.neutral.smoke.value}>
          {/* The section below begins at a set height. */}
          <Text variant="subheading" textAlign="center" numberOfLines={1}>
            {header}
          </Text>
        </View>
        <Expandable expanded={isExpanded}>
          {/* It names what stands below. */}
          <View role="heading">
            <ExpandableHeader onPress={handleHeaderPress}>
              <ListItem
                text={selectedItem.title}
                bold
                leftIconName={selectedItem.icon?.name}
                rightIconName={isExpanded ? 'ChevronUpOutline' : 'ChevronDownOutline'}
                hideBottomBorder={!isExpanded}
              />
            </ExpandableHeader>
          </View>
          <ExpandableContent>
            {menuList
              .filter(({ id }) => id !== selectedItem.id)
              .map((entry) => {
                const colour = entry.id === 'signOut' ? colours.error.base.value : undefined
                return (
                  <ListItem
                    key={entry.id}
                    role="button"
                    text={entry.title}
                    textColor={colour}
                    textTestId={`menu-list-item-${entry.id}`}
                    leftIconName={entry.icon?.name}
                    leftIconColor={colour}
                    hideBottomBorder={entry === menuList.at(-1)}
                    onPress={() => handleMenuItemOnPress(entry)}
                  />
                )
              })}
          </ExpandableContent>
        </Expandable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // What lies under it stays within reach. Browsers take this from a style sheet only.
  layer: { pointerEvents: 'box-none' },
  card: {
    // On a wide screen it stands over a column of that width.
    width: '92%',
    maxWidth: 608,
    alignSelf: 'center',
    marginTop: 24,
    borderRadius: 8,
    backgroundColor: colours.neutral.white.value,
    elevation: 5,
    shadowColor: colours.neutral.black.value,
    shadowOffset: { width: 5, height: 5 },
    shadowOpacity: 0.1,
    shadowRadius: 3,
  },
})
