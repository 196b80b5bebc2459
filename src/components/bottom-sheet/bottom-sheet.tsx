import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import {
  Platform,
  useWindowDimensions,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native'
import ActionSheet, { SheetManager, useScrollHandlers } from 'react-native-actions-sheet'

import type { SheetId } from '@/app/sheets'
import {
  ActionSheetHeader,
  colours,
  columnOf,
  useCloseOnBack,
  useModalFocus,
  View,
  type ActionSheetHeaderProps,
} from '@/components/design-system'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

type BottomSheetProps = {
  id: string
  header: Omit<ActionSheetHeaderProps, 'id' | 'onClose'>
  /** What screen readers call it; without one, as its title says. */
  name?: string
  /** Share of the window's height that the sheet takes, in percent; without it the sheet fits its content. */
  snapPoint?: number
  /** Its height in points, where a share doesn't do. */
  height?: number
  /** Runs once, however the sheet was closed. */
  onClose?: (() => void) | undefined
  onPositionChange?: (percentShown: number) => void
  backdropTestID?: string
  /** Moves up for the keyboard, unless switched off. */
  keyboardHandlerEnabled?: boolean
  /** Without it neither the back button nor a press beside the sheet closes it; `SheetManager` still does. */
  closable?: boolean
  backgroundColor?: string
  children: ReactNode
}

/**
 * The library watches its sheets for drags, though ours stay where they are, and so takes each movement of a finger from
 * what scrolls in them: lists, and the pages of the bank and PayPal.
 */
const useNoDrags = () => {
  const [drag] = useScrollHandlers().simultaneousHandlers
  useLayoutEffect(() => {
    // Made while the sheet is drawn, it goes to the phone a moment later.
    queueMicrotask(() => void drag?.current?.enabled(false))
  }, [drag])
}

type FrameProps = {
  name: string | undefined
  style: StyleProp<ViewStyle>
  onDismiss: () => void
  children: ReactNode
}

/** It is drawn when the sheet opens, and then has the focus. */
function Frame({ name, style, onDismiss, children }: FrameProps) {
  const frame = useRef<ViewInstance>(null)
  useModalFocus(frame, onDismiss)
  useCloseOnBack(true, onDismiss)
  useNoDrags()
  return (
    // In a browser the dialog is the layer around it, which takes its name.
    <View
      ref={frame}
      role={Platform.OS === 'web' ? 'group' : 'dialog'}
      accessibilityLabel={name}
      style={style}
    >
      {children}
    </View>
  )
}

/**
 * An open sheet is placed anew only when its own height changes, and not when the window's does. A point more or less
 * at its end makes it follow.
 */
const useFollowWindow = (height: number) => {
  const [placed, setPlaced] = useState({ height, end: 0 })
  useEffect(() => {
    if (placed.height === height) return undefined
    const timer = setTimeout(() => setPlaced({ height, end: 1 - placed.end }), 100)
    return () => clearTimeout(timer)
  }, [height, placed])
  return { paddingBottom: placed.end }
}

/** The frame of a bottom sheet: a title row with a cross over content that never outgrows the window. */
export function BottomSheet({
  id,
  header,
  name = header.title,
  snapPoint,
  height,
  onClose,
  onPositionChange,
  backdropTestID,
  keyboardHandlerEnabled = true,
  closable = true,
  backgroundColor = colours.neutral.white.value,
  children,
}: BottomSheetProps) {
  const window = useWindowDimensions()
  const end = useFollowWindow(window.height)
  const fixedHeight = height ?? (snapPoint && (window.height * snapPoint) / 100)
  return (
    <ActionSheet
      id={id}
      testIDs={{ sheet: id, ...(backdropTestID && { backdrop: backdropTestID }) }}
      keyboardHandlerEnabled={keyboardHandlerEnabled}
      closable={closable}
      // It has no name, and the cross does the same. Android takes what can have the focus for a button, too.
      backdropProps={{ accessible: false, tabIndex: -1 }}
      {...(onPositionChange && { onChange: onPositionChange })}
      containerStyle={{
        backgroundColor,
        ...columnOf('form'),
      }}
      onClose={() => onClose?.()}
    >
      <Frame
        name={name}
        style={[
          // Where the sheet has less room, as over a keyboard, its content scrolls.
          { flexShrink: 1 },
          end,
          fixedHeight
            ? { height: fixedHeight + end.paddingBottom }
            : { maxHeight: window.height * 0.75 + end.paddingBottom },
        ]}
        onDismiss={() => {
          if (closable) SheetManager.hide(id as SheetId).catch(logErrorToAppInsights)
        }}
      >
        <ActionSheetHeader id={id} showCloseButton={closable} {...header} />
        {children}
      </Frame>
    </ActionSheet>
  )
}
