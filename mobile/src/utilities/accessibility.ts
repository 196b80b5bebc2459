/** Phones read the accessibility properties as they are. */
export const accessibility = <Props extends object>(props: Props): Props => props
