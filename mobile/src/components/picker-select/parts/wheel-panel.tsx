import type { ReactNode } from 'react'
import { Modal, Pressable, StyleSheet } from 'react-native'

import { colours } from '../../../tokens/colours'
import { View } from '../../view/view'
import { InputAccessory } from './input-accessory'

type WheelPanelProps = {
  visible: boolean
  dark?: boolean | undefined
  onTopPress: () => void
  onDone: () => void
  children: ReactNode
}

/** The panel that slides in from below with one of iOS's wheels. */
export const WheelPanel = ({ visible, dark = false, onTopPress, onDone, children }: WheelPanelProps) => (
  <Modal
    testID="ios_modal"
    visible={visible}
    transparent
    animationType="slide"
    supportedOrientations={['portrait', 'landscape']}
    onRequestClose={onTopPress}
  >
    <Pressable testID="ios_modal_top" accessible={false} style={styles.top} onPress={onTopPress} />
    <InputAccessory doneText="Done" onDonePress={onDone} />
    <View style={[styles.panel, dark && styles.dark]}>{children}</View>
  </Modal>
)

const styles = StyleSheet.create({
  top: { flex: 1 },
  panel: { height: 215, justifyContent: 'center', backgroundColor: colours.neutral.white.value },
  dark: { backgroundColor: colours.neutral.charcoal.value },
})
