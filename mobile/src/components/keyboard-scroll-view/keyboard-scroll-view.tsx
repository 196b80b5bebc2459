import { KeyboardAwareScrollView } from 'react-native-keyboard-controller'
import type { KeyboardScrollViewProps } from './types'

/** A scroll view for forms that keeps the focused field above the keyboard. */
export const KeyboardScrollView = ({ verticalOffset = 0, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={verticalOffset} keyboardShouldPersistTaps="handled" {...props} />
)
