/** The search opens as soon as its field has the focus. */
export const whenEntered = (open: () => void) => ({ onFocus: open })
