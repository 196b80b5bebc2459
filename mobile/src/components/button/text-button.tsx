import { Button, type ButtonProps } from './button'

/** Underlined words that do something, for a step beside the main one. */
export const TextButton = (props: ButtonProps) => <Button variant="ghost" size="small" underline {...props} />
