import type { Ref } from 'react'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller'

import type { KeyboardScrollViewProps } from './types'

/** A scroll view for forms that keeps the focused field above the keyboard. */
export const KeyboardScrollView = ({ ref, verticalOffset = 0, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView
    // The library's handle is the scroll view's own with one function more.
    ref={ref as Ref<KeyboardAwareScrollViewRef>}
    bottomOffset={verticalOffset}
    // A form stays where it is when the keyboard goes.
    disableScrollOnKeyboardHide
    keyboardShouldPersistTaps="handled"
    {...props}
  />
)
