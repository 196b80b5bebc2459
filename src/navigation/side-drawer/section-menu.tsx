import { ListItem, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { DrawerFrame } from './drawer-frame'
import { closeAndOpen } from './open-from-drawer'
import type { DrawerNavigation } from './open-from-drawer'

/** The text's key, the route it opens and what that route is given. */
export type SectionMenuRow = [text: string, route: string, params?: object]

type SectionMenuProps = { navigation: DrawerNavigation; title: string; rows: SectionMenuRow[] }

/** The side menu of a section. */
export function SectionMenu({ navigation, title, rows }: SectionMenuProps) {
  const { t } = useTranslation()
  return (
    <DrawerFrame
      navigation={navigation}
      label={t(title)}
      heading={
        <View minHeight={76} paddingHorizontal="lg" justifyContent="center">
          <Text variant="subheading" bold accessibilityRole="header">
            {t(title)}
          </Text>
        </View>
      }
    >
      <View role="menu">
        {rows.map(([text, route, params]) => (
          <ListItem key={text} text={t(text)} onPress={() => closeAndOpen(navigation, route, params)} />
        ))}
      </View>
    </DrawerFrame>
  )
}
