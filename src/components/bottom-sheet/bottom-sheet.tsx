import type { ReactNode } from 'react'
import { Platform, useWindowDimensions } from 'react-native'
import ActionSheet from 'react-native-actions-sheet'

import { ActionSheetHeader, type ActionSheetHeaderProps, colours, View } from '@/components/design-system'

type BottomSheetProps = {
  id: string
  header: Omit<ActionSheetHeaderProps, 'id' | 'onClose'>
  /** Share of the window's height that the sheet takes, in percent; without it the sheet fits its content. */
  snapPoint?: number
  /** Runs once, however the sheet was closed. */
  onClose?: (() => void) | undefined
  children: ReactNode
}

/** The frame of a bottom sheet: a title row with a cross over content that never outgrows the window. */
export function BottomSheet({ id, header, snapPoint, onClose, children }: BottomSheetProps) {
  const { height } = useWindowDimensions()
  return (
    <ActionSheet
      id={id}
      testIDs={{ sheet: id }}
      useBottomSafeAreaPadding={Platform.OS === 'android'}
      containerStyle={{
        backgroundColor: colours.neutral.white.value,
        width: '100%',
        maxWidth: 640,
        alignSelf: 'center',
      }}
      onClose={() => onClose?.()}
    >
      <View
        role="dialog"
        accessibilityLabel={header.title}
        style={snapPoint ? { height: (height * snapPoint) / 100 } : { maxHeight: height * 0.75 }}
      >
        <ActionSheetHeader id={id} {...header} />
        {children}
      </View>
    </ActionSheet>
  )
}
