import type { AccessibilityProps } from 'react-native'

/** The browser's native layer ignores state, value and hiding unless they are given as aria attributes. */
export function accessibility<Props extends object>(props: Props): Props {
  const { accessibilityState, accessibilityValue, accessibilityElementsHidden, importantForAccessibility } =
    props as AccessibilityProps
  const hidden = accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants'
  if (!accessibilityState && !accessibilityValue && !hidden) return props
  const aria: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(accessibilityState ?? {})) aria[`aria-${name}`] = value
  for (const [name, value] of Object.entries(accessibilityValue ?? {})) aria[`aria-value${name}`] = value
  if (hidden) aria['aria-hidden'] = true
  return { ...aria, ...props }
}
