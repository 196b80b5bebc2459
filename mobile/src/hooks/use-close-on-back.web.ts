/** A browser's "back" belongs to its history. */
export const useCloseOnBack = (_isOpen: boolean, _close: () => void) => undefined
