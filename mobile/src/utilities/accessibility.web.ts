import type { AccessibilityProps, Role } from 'react-native'

/** How each role says that it is chosen. */
const chosen = new Map<string | undefined, string>([
  ['tab', 'aria-selected'],
  ['option', 'aria-selected'],
  ['row', 'aria-selected'],
  ['radio', 'aria-checked'],
  ['checkbox', 'aria-checked'],
  ['switch', 'aria-checked'],
  ['button', 'aria-pressed'],
])

/** The browser's native layer ignores state, value and hiding unless they are given as aria attributes. */
export function accessibility<Props extends object>(props: Props): Props {
  const own = props as AccessibilityProps & { role?: Role }
  const { accessibilityState, accessibilityValue, accessibilityElementsHidden, importantForAccessibility } =
    own
  // A browser knows no buttons of their own kind for pictures, and would drop the role.
  if (own.accessibilityRole === 'imagebutton') return accessibility({ ...props, accessibilityRole: 'button' })
  const hidden = accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants'
  // A browser reads no name of a box that has no role.
  const isPlain = !own.role && !own.accessibilityRole && !('onPress' in own)
  const isNamed = Boolean(own.accessibilityLabel ?? own['aria-label'])
  if (isPlain && isNamed) return accessibility({ ...props, role: 'group' })
  if (!accessibilityState && !accessibilityValue && !hidden) return props
  const aria: Record<string, unknown> = {}
  const { selected, ...state } = accessibilityState ?? {}
  const selectedName = chosen.get(own.role ?? own.accessibilityRole)
  if (selected !== undefined && selectedName) aria[selectedName] = selected
  for (const [name, value] of Object.entries(state)) aria[`aria-${name}`] = value
  for (const [name, value] of Object.entries(accessibilityValue ?? {})) aria[`aria-value${name}`] = value
  if (hidden) aria['aria-hidden'] = true
  return { ...aria, ...props }
}
