/** A phone's screens have no addresses: whatever leads to one is a button. */
export const linkOrButton = (_href: string | undefined, onPress: (() => void) | undefined) => ({
  accessibilityRole: 'button' as const,
  onPress: () => onPress?.(),
})
