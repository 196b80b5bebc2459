import type { KeyboardEvent } from 'react'
import type { TextProps } from 'react-native'

/** In a browser a text with `onPress` must also be reached and pressed by keyboard. */
export function pressableText<Props extends TextProps>(props: Props): Props {
  const { onPress, accessibilityRole, disabled } = props
  if (!onPress || disabled) return props
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return
    event.preventDefault()
    if (event.target instanceof HTMLElement) event.target.click()
  }
  return { ...props, accessibilityRole: accessibilityRole ?? 'link', tabIndex: 0, onKeyDown }
}
