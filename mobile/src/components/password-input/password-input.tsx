import { useState } from 'react'

import { colours } from '../../tokens/colours'
import { TextInput } from '../text-input/text-input'
import type { TextInputProps } from '../text-input/types'

/** A text field for a password, masked until the eye is pressed. */
export function PasswordInput({ label = 'Password', value = '', ...props }: TextInputProps) {
  const [hidden, setHidden] = useState(true)
  return (
    <TextInput
      label={label}
      value={value}
      secureTextEntry={hidden}
      rightIconName={hidden ? 'PasswordHideOutline' : 'PasswordShowOutline'}
      rightIconColor={value ? colours.brand.dark.value : colours.neutral.silver.value}
      rightIconProps={{
        width: 20,
        height: 20,
        hitSlop: { top: 10, bottom: 10, left: 10, right: 10 },
        accessibilityLabel: hidden ? 'Show password' : 'Hide password',
      }}
      onRightIconPress={() => setHidden(!hidden)}
      {...props}
    />
  )
}
