import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react'
import { Pressable, ScrollView, StyleSheet, type ViewInstance } from 'react-native'

import { useCloseOnBack } from '../../hooks/use-close-on-back'
import { animationStyles, type AnimationPreset, type AnimationPresetName } from '../../tokens/animation'
import { colours } from '../../tokens/colours'
import { AnimatedView } from '../animated-view/animated-view'
import { dialogTitleId } from '../dialog/parts/title-id'
import { IconButton } from '../icon-button/icon-button'
import { Stack } from '../stack/stack'
import { View } from '../view/view'
import { useModalFocus } from './hooks/use-modal-focus'

export type ModalOptions = {
  children?: ReactNode
  animation?: AnimationPresetName
  onModalOpen?: () => void
  /** Runs when the person closes the modal, not when `close` does, nor when the page beneath is left with it. */
  onModalDismiss?: (() => void) | undefined
}

export type ModalHandle = {
  open: (options: ModalOptions) => void
  close: (callback?: () => void) => void
  /** As the person closes it. */
  dismiss: () => void
}

type ModalState = {
  visible: boolean
  content: ReactNode
  animation: AnimationPresetName
  onDismiss: (() => void) | undefined
}

const hidden = { visible: false, content: null }
const presets: Partial<Record<string, AnimationPreset>> = animationStyles

type ModalProps = {
  ref?: Ref<ModalHandle>
  /** Told when it comes to lie over the rest, and when that is over. */
  onCover: (isCovered: boolean) => void
}

/** The one layer above every screen. It is driven through its handle. */
export function Modal({ ref, onCover }: ModalProps) {
  const [state, setState] = useState<ModalState>({ ...hidden, animation: 'bounce', onDismiss: undefined })

  const hide = () => setState((before) => ({ ...before, ...hidden }))
  const dismiss = () => {
    hide()
    if (state.visible) state.onDismiss?.()
  }

  useImperativeHandle(ref, () => ({
    dismiss,
    open: ({ children, animation, onModalOpen, onModalDismiss }) => {
      onModalOpen?.()
      setState((before) => ({
        visible: true,
        content: children,
        animation: animation ?? before.animation,
        onDismiss: onModalDismiss,
      }))
    },
    close: (callback) => {
      callback?.()
      hide()
    },
  }))

  useEffect(() => {
    onCover(state.visible)
    return () => onCover(false)
  }, [onCover, state.visible])

  if (!state.visible) return null
  return (
    <ModalLayer animation={state.animation} onDismiss={dismiss} onPageLeft={hide}>
      {state.content}
    </ModalLayer>
  )
}

type ModalLayerProps = {
  animation: AnimationPresetName
  onDismiss: () => void
  /** What a dismissal leads to, such as a step back, would go out from a page that isn't there any more. */
  onPageLeft: () => void
  children: ReactNode
}

function ModalLayer({ animation, onDismiss, onPageLeft, children }: ModalLayerProps) {
  const layer = useRef<ViewInstance>(null)
  useModalFocus(layer, onDismiss)
  useCloseOnBack(true, (isPageLeft) => (isPageLeft ? onPageLeft() : onDismiss()))
  return (
    <View
      ref={layer}
      center
      style={[StyleSheet.absoluteFill, styles.layer]}
      role="dialog"
      aria-modal
      aria-labelledby={dialogTitleId}
      accessibilityViewIsModal
      onAccessibilityEscape={onDismiss}
    >
      <Pressable
        style={[StyleSheet.absoluteFill, styles.layer]}
        onPress={onDismiss}
        // The keyboard closes the modal by its button or by Escape.
        tabIndex={-1}
        accessibilityRole="button"
        accessibilityLabel="Close Modal from backdrop"
        accessibilityHint="Press on backdrop to close modal"
      >
        <AnimatedView style={[StyleSheet.absoluteFill, styles.shade]} {...shadeMotion} />
      </Pressable>
      <AnimatedView
        testID="modal"
        accessibilityViewIsModal
        style={styles.content}
        delay={150}
        {...presets[animation]}
      >
        <Stack
          spacing="zero"
          flexS
          minWidth="100%"
          maxHeight="100%"
          padding="lg"
          borderRadius={8}
          bgColor={colours.neutral.white.value}
        >
          <View row justifyContent="flex-end">
            <IconButton
              variant="ghost"
              iconName="CrossOutline"
              iconProps={{ width: 24 }}
              accessibilityLabel="Close Modal"
              onPress={onDismiss}
              style={styles.close}
            />
          </View>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
            {children}
          </ScrollView>
        </Stack>
      </AnimatedView>
    </View>
  )
}

const shadeMotion: AnimationPreset = {
  from: { opacity: 0 },
  animate: { opacity: 0.7 },
  transition: { type: 'timing', duration: 200 },
}

const styles = StyleSheet.create({
  layer: { zIndex: 1 },
  shade: { backgroundColor: colours.neutral.charcoal.value },
  content: {
    flex: 1,
    zIndex: 3,
    width: '100%',
    maxWidth: 512,
    padding: 16,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  close: { width: 'auto', height: 'auto', borderRadius: 0 },
  scroll: { flexGrow: 0 },
  body: { paddingHorizontal: 16, paddingBottom: 16 },
})
