import type { AccessibilityProps } from 'react-native'

/** The browser's native layer ignores state, value and hiding unless they are given as aria attributes. */
export function accessibility<Props extends object>(props: Props): Props {
  const { accessibilityState, accessibilityValue, accessibilityElementsHidden, importantForAccessibility } =
    props as AccessibilityProps
  // A browser knows no buttons of their own kind for pictures, and would drop the role.
  if ((props as AccessibilityProps).accessibilityRole === 'imagebutton')
    return accessibility({ ...props, accessibilityRole: 'button' })
  const hidden = accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants'
  if (!accessibilityState && !accessibilityValue && !hidden) return props
  const aria: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(accessibilityState ?? {})) aria[`aria-${name}`] = value
  for (const [name, value] of Object.entries(accessibilityValue ?? {})) aria[`aria-value${name}`] = value
  if (hidden) aria['aria-hidden'] = true
  return { ...aria, ...props }
}
