import { useImperativeHandle, useState, type Ref } from 'react'
import { Platform } from 'react-native'

import { AndroidBottomActionMenu } from './android-bottom-action-menu'
import { IosBottomActionMenu } from './ios-bottom-action-menu'

type OpenOptions = {
  /** Unique texts. */
  options: string[]
  /** Called with the number of the chosen option; the first is 1. */
  actionPress: (number: number) => void
  actionMenuTitle?: string
  onActionMenuCancel?: () => void
}

export type BottomActionMenuHandle = { open: (options: OpenOptions) => void }

/** A list of options that rises from the bottom when its owner calls `open` on the handle. */
export function BottomActionMenu({ ref }: { ref?: Ref<BottomActionMenuHandle> }) {
  // The title and the cancel callback outlive a closing.
  const [title, setTitle] = useState('Select an option')
  const [onCancel, setOnCancel] = useState<() => void>()
  const [opened, setOpened] = useState<Pick<OpenOptions, 'options' | 'actionPress'>>()

  useImperativeHandle(
    ref,
    () => ({
      open: ({ options, actionPress, actionMenuTitle, onActionMenuCancel }) => {
        if (actionMenuTitle) setTitle(actionMenuTitle)
        if (onActionMenuCancel) setOnCancel(() => onActionMenuCancel)
        setOpened({ options, actionPress })
      },
    }),
    [],
  )

  if (!opened?.options.length) return null
  const press = (index: number) => {
    setOpened(undefined)
    if (index > 0) opened.actionPress(index)
    else onCancel?.()
  }
  const Menu = Platform.OS === 'ios' ? IosBottomActionMenu : AndroidBottomActionMenu
  return <Menu title={title} options={opened.options} cancelButtonIndex={0} onPress={press} />
}
