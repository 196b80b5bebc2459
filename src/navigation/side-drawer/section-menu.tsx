import type { ReactNode } from 'react'

import { ListItem, Text, View } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'

import { useOpen } from '../open'
import type { Destination } from '../routes'
import { DrawerFrame, type DrawerFrameProps } from './drawer-frame'

/** The text's key, and what it opens. */
export type SectionMenuRow = [text: TextKey, destination: Destination]

type SectionMenuProps = {
  navigation: DrawerFrameProps['navigation']
  title: TextKey
  /** What most people came for, above the rows. */
  action: ReactNode
  rows: SectionMenuRow[]
}

/** The side menu of a section. */
export function SectionMenu({ navigation, title, action, rows }: SectionMenuProps) {
  const { t } = useTranslation()
  const open = useOpen()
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
      <View alignItems="flex-start" paddingHorizontal="lg" paddingVertical="md">
        {action}
      </View>
      <View role="menu">
        {rows.map(([text, destination]) => (
          <ListItem key={text} text={t(text)} onPress={() => open.to(destination)} />
        ))}
      </View>
    </DrawerFrame>
  )
}
