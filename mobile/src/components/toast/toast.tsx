import { useEffect, useEffectEvent, useRef, type ComponentProps } from 'react'
import type { ViewInstance } from 'react-native'

import { animationStyles } from '../../tokens/animation'
import { colours } from '../../tokens/colours'
import { AnimatedView } from '../animated-view/animated-view'
import { Icon } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import { useToastFocus } from './hooks/use-toast-focus'
import { TimeBar } from './parts/time-bar'
import type { ToastVariant } from './types'

export type ToastProps = {
  open: boolean
  message: string
  variant: ToastVariant
  dismissable?: boolean | undefined
  /** Milliseconds until the toast closes itself; 0 keeps it open. */
  autoDismissTime?: number | undefined
  onDestroy: () => void
}

type Look = {
  background: string
  icon: ComponentProps<typeof Icon>['name']
  iconColour: string
  accent: string
}

const looks: Record<ToastVariant, Look> = {
  success: {
    background: colours.success.light.value,
    icon: 'TickCircleFill',
    iconColour: colours.success.base.value,
    accent: colours.success.base.value,
  },
  warning: {
    background: colours.warning.light.value,
    icon: 'InfoOutline',
    iconColour: colours.neutral.charcoal.value,
    accent: colours.warning.base.value,
  },
  error: {
    background: colours.error.light.value,
    icon: 'WarningFill',
    iconColour: colours.error.base.value,
    accent: colours.error.base.value,
  },
}

/** A banner that reports an outcome and closes itself. */
export function Toast({ open, ...props }: ToastProps) {
  return open ? <OpenToast {...props} /> : null
}

function OpenToast({
  message,
  variant,
  dismissable = false,
  autoDismissTime = 5000,
  onDestroy,
}: Omit<ToastProps, 'open'>) {
  const banner = useRef<ViewInstance>(null)
  useToastFocus(banner)
  const close = useEffectEvent(onDestroy)
  useEffect(() => {
    if (autoDismissTime === 0) return undefined
    const timer = setTimeout(() => close(), autoDismissTime)
    return () => clearTimeout(timer)
  }, [autoDismissTime])

  const look = looks[variant]
  return (
    <AnimatedView {...animationStyles.fadeIn} style={{ width: '100%' }}>
      <View
        ref={banner}
        fullWidth
        bgColor={look.background}
        accessible
        accessibilityRole="alert"
        accessibilityLabel={`${message}, ${variant}`}
        onAccessibilityEscape={dismissable ? onDestroy : undefined}
      >
        <View row centerV justifyContent="space-between" padding={12}>
          <Stack horizontal spacing="lg" centerV flexS style={{ flexShrink: 1 }}>
            <Icon name={look.icon} width={18} height={18} color={look.iconColour} />
            <Text variant="caption">{message}</Text>
          </Stack>
          {dismissable ? (
            <Icon
              name="CrossFill"
              width={17}
              height={17}
              color={look.accent}
              hitSlop={14}
              onPress={onDestroy}
              accessibilityLabel="Close"
              style={{ marginLeft: 16 }}
            />
          ) : null}
        </View>
        <TimeBar colour={look.accent} duration={autoDismissTime} />
      </View>
    </AnimatedView>
  )
}
