/** Phones press a text as it is. */
export const pressableText = <Props extends object>(props: Props): Props => props
