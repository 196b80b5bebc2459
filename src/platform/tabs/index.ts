/** A phone runs the app once. */
export const otherTabs = { announceSignOut: () => undefined, onSignOut: (_react: () => void) => undefined }
