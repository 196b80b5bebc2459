import { ScrollView } from 'react-native'

import type { KeyboardScrollViewProps } from './types'

/** A scroll view for forms. A browser brings the focused field into view by itself. */
export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
)
