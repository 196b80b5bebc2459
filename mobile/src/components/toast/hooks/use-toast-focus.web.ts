/** A browser reads an alert out by itself; taking the focus would interrupt someone who is typing. */
export function useToastFocus(_banner: unknown) {}
