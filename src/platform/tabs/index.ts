/** A phone runs the app once. */
export const otherTabs = {
  announceSignOut: () => undefined,
  onSignOut: (_react: () => void) => undefined,
  announceSignIn: (_basketId: string) => undefined,
  onSignIn: (_react: (basketId: string) => void) => undefined,
}
