/*
 * Draws a cross icon as a button, with defaults for its size, colour and touch area.
 */
import type { ComponentProps } from 'react'

import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'

/**
 * The name is left out because the icon is fixed; other props come after the defaults and override
 * them.
 */
export type CloseButtonProps = Omit<ComponentProps<typeof Icon>, 'name'>

/** The cross that closes a header's screen. */
export function CloseButton({ color = colours.brand.dark.value, ...props }: CloseButtonProps) {
  return (
    <Icon
      name="CrossOutline"
      width={20}
      height={20}
      color={color}
      hitSlop={12}
      accessibilityRole="button"
      {...props}
    />
  )
}
