import { useDrawerStatus, type DrawerContentComponentProps } from '@react-navigation/drawer'
import { DrawerActions } from '@react-navigation/native'
import { useRef, type ReactNode, type RefObject } from 'react'
import { ScrollView, StyleSheet, type ViewInstance } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colours, useModalFocus, View } from '@/components/design-system'

import { useGiveWay } from '../give-way'

export type DrawerFrameProps = {
  navigation: Pick<DrawerContentComponentProps['navigation'], 'dispatch'>
  label: string
  /** The coloured part at the top, which reaches behind the status bar. */
  heading: ReactNode
  children: ReactNode
}

/** The frame around a side menu: it scrolls, and keeps the focus while it is open. */
export function DrawerFrame({ navigation, label, heading, children }: DrawerFrameProps) {
  const { top, bottom } = useSafeAreaInsets()
  const isOpen = useDrawerStatus() === 'open'
  const frame = useRef<ViewInstance>(null)
  return (
    <View ref={frame} flex role="navigation" aria-label={label} bgColor={colours.neutral.white.value}>
      {isOpen ? (
        <KeepFocus within={frame} onClose={() => navigation.dispatch(DrawerActions.closeDrawer())} />
      ) : null}
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <View paddingTop={top} bgColor={colours.brand.light.value}>
          {heading}
        </View>
        {children}
      </ScrollView>
    </View>
  )
}

type KeepFocusProps = { within: RefObject<ViewInstance | null>; onClose: () => void }

function KeepFocus({ within, onClose }: KeepFocusProps) {
  useModalFocus(within, onClose)
  useGiveWay(onClose)
  return null
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
})
