/** A keyboard only passes through the field on its way to the page: there the search opens by a press, or by typing. */
export const whenEntered = (open: () => void) => ({ onClick: open })
