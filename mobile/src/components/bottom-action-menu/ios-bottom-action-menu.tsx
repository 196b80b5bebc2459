import { useEffect, useEffectEvent } from 'react'
import { ActionSheetIOS } from 'react-native'

import type { ActionMenuProps } from './types'

/** The system's own action sheet; nothing is drawn here. */
export function IosBottomActionMenu({ title, options, cancelButtonIndex, onPress }: ActionMenuProps) {
  const show = useEffectEvent(() =>
    ActionSheetIOS.showActionSheetWithOptions(
      { title, options: ['Cancel', ...options], cancelButtonIndex },
      onPress,
    ),
  )
  // Each opening brings a new list.
  useEffect(() => show(), [options])
  return null
}
