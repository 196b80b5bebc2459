import { use, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

import { spacing } from '../../../tokens/spacing'
import { View } from '../../view/view'
import { Toast } from '../toast'
import type { ToastHandle, ToastOptions } from '../types'

const mostAtOnce = 3

/** The banners at the top of the screen, the newest first. */
export function Toasts({ ref, belowStatusBar }: { ref: Ref<ToastHandle>; belowStatusBar: boolean }) {
  const [toasts, setToasts] = useState<(ToastOptions & { id: number })[]>([])
  const lastId = useRef(0)
  const insets = use(SafeAreaInsetsContext)

  useImperativeHandle(
    ref,
    () => ({
      show: (options) => {
        lastId.current += 1
        const id = lastId.current
        // Several requests often fail for one reason: the same words are shown once, from the start.
        setToasts((before) =>
          [
            { ...options, id },
            ...before.filter(
              ({ message, variant }) => message !== options.message || variant !== options.variant,
            ),
          ].slice(0, mostAtOnce),
        )
      },
    }),
    [],
  )

  if (toasts.length === 0) return null
  return (
    <View style={[styles.list, { paddingTop: 8 + (belowStatusBar ? (insets?.top ?? 0) : 0) }]}>
      {toasts.map(({ id, message, variant, dismissable = true }) => (
        <View key={id} style={styles.toast}>
          <Toast
            open
            message={message}
            variant={variant}
            dismissable={dismissable}
            onDestroy={() => setToasts((before) => before.filter((toast) => toast.id !== id))}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    gap: spacing.sm,
    paddingHorizontal: 8,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  toast: {
    width: '100%',
    maxWidth: 560,
    borderRadius: 8,
    overflow: 'hidden',
    boxShadow: '0 4px 16px rgba(0, 40, 40, 0.16)',
  },
})
