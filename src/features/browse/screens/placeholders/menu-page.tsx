import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { ScrollableAvatarMenu, spacing, Text } from '@/components/design-system'
import { useOpen } from '@/navigation/open'

import { makeHorizontalMenuContent, type MenuItems } from './menu-content'

type MenuPageProps = { title: string; items: MenuItems; testID: string; children?: ReactNode }

/** A heading over a menu of round pictures. */
export function MenuPage({ title, items, testID, children }: MenuPageProps) {
  const open = useOpen()
  const menus = makeHorizontalMenuContent(() => open('HoldingScreen'), items)
  return (
    <ScrollView contentContainerStyle={{ gap: spacing.lg, paddingVertical: 12 }}>
      <Text variant="heading_2" accessibilityRole="header" style={{ paddingHorizontal: 12 }}>
        {title}
      </Text>
      {menus.map((menu) => (
        <ScrollableAvatarMenu key={testID} {...menu} testID={testID} />
      ))}
      {children}
    </ScrollView>
  )
}
