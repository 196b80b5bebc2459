import { useEffect, useState, type ComponentProps } from 'react'
import { ScrollView } from 'react-native'

import { colours } from '../../tokens/colours'
import { columnOf } from '../../tokens/spacing'
import { Avatar } from '../avatar/avatar'
import { View } from '../view/view'

type AvatarProps = ComponentProps<typeof Avatar>

export type AvatarMenuItem = {
  label: string
  imageUri: string
  labelColor?: string | undefined
  labelType?: AvatarProps['labelType']
  labelFontWeight?: AvatarProps['labelFontWeight']
  avatarItemBackgroundColor?: string | undefined
  /** Takes the press instead of the menu's handler. */
  avatarItemOnPress?: (() => void) | undefined
  /** Where the press leads, if that has an address. */
  avatarItemHref?: string | undefined
}

export type ScrollableAvatarMenuProps = {
  items: AvatarMenuItem[]
  itemOnPress?: ((item: AvatarMenuItem) => void) | undefined
  /** A row that doesn't fill its place stands in the middle. */
  centred?: boolean
  testID?: string | undefined
}

/** A horizontal menu of round pictures. */
export function ScrollableAvatarMenu({
  items,
  itemOnPress,
  centred = false,
  testID,
}: ScrollableAvatarMenuProps) {
  const [highlighted, setHighlighted] = useState<string>()
  useEffect(() => {
    if (!highlighted) return undefined
    const timer = setTimeout(() => setHighlighted(undefined), 100)
    return () => clearTimeout(timer)
  }, [highlighted])

  const press = (item: AvatarMenuItem) => {
    if (item.avatarItemOnPress) item.avatarItemOnPress()
    else if (item.label !== highlighted) {
      setHighlighted(item.label)
      itemOnPress?.(item)
    }
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="list"
      testID={testID}
      style={{ ...columnOf('shop'), flexGrow: 0 }}
      contentContainerStyle={[
        { alignItems: 'flex-start' },
        centred ? { flexGrow: 1, justifyContent: 'center' } : { paddingLeft: 12 },
      ]}
    >
      {items.map((item) => (
        <View
          key={item.label}
          marginHorizontal="lg"
          maxWidth={100}
          role="listitem"
          testID="scrollable-menu-item"
        >
          <Avatar
            size={70}
            imageURI={item.imageUri}
            label={item.label}
            labelColor={item.labelColor}
            labelType={item.labelType}
            labelFontWeight={item.labelFontWeight}
            labelTextVariant="caption"
            backgroundColor={
              item.label === highlighted
                ? colours.brand.hover.value
                : (item.avatarItemBackgroundColor ?? colours.neutral.smoke.value)
            }
            href={item.avatarItemHref}
            onPress={() => press(item)}
          />
        </View>
      ))}
    </ScrollView>
  )
}
