/** On phones a busy button has nothing to lose. */
export const keepFocus = undefined
