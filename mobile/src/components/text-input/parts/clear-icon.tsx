import type { ComponentProps, RefObject } from 'react'
import { Platform, type TextInputInstance } from 'react-native'

import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'

type ClearIconProps = Omit<ComponentProps<typeof Icon>, 'name'> & {
  input: RefObject<TextInputInstance | null>
  onPress: () => void
}

const web = Platform.OS === 'web'

/** The cross that empties a field. */
export const ClearIcon = ({ input, onPress, ...props }: ClearIconProps) => (
  <Icon
    name="CrossCircleFill"
    color={colours.neutral.silver.value}
    onPress={() => {
      onPress()
      // A browser has moved the focus to the cross, which goes away now.
      if (web) input.current?.focus()
    }}
    // Tab leads on to the next field: whoever types there mustn't empty this one.
    {...(web && { tabIndex: -1 })}
    {...props}
  />
)
