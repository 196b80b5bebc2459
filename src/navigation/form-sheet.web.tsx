import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useRef, type ReactElement } from 'react'
import { Pressable, StyleSheet, type ViewInstance } from 'react-native'

import {
  AnimatedView,
  animationStyles,
  colours,
  columnOf,
  useModalFocus,
  View,
} from '@/components/design-system'

import { pageNames } from './page/page-names'
import { sheetFrame } from './screen-frame'

export const formSheetOptions: NativeStackNavigationOptions = { presentation: 'transparentModal' }

function FormSheet({ name, children }: { name: string; children: ReactElement }) {
  const { goBack } = useNavigation()
  const sheet = useRef<ViewInstance>(null)
  useModalFocus(sheet, goBack)
  return (
    <View flex>
      <AnimatedView style={StyleSheet.absoluteFill} {...animationStyles.fadeIn}>
        <Pressable
          style={[StyleSheet.absoluteFill, styles.shade]}
          onPress={goBack}
          tabIndex={-1}
          aria-hidden
        />
      </AnimatedView>
      <View ref={sheet} role="dialog" aria-modal accessibilityLabel={pageNames[name]} style={styles.sheet}>
        {children}
      </View>
    </View>
  )
}

/** A browser has no sheets of its own: this one lies over the screen that it was opened from. */
export const formSheetLayout = (props: Parameters<typeof sheetFrame>[0]) => (
  <FormSheet name={props.route.name}>{sheetFrame(props)}</FormSheet>
)

const styles = StyleSheet.create({
  shade: { backgroundColor: colours.neutral.black.value, opacity: 0.5 },
  sheet: {
    flex: 1,
    ...columnOf('form'),
    marginTop: 48,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colours.neutral.white.value,
  },
})
