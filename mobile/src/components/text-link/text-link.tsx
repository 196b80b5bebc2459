import { Text, type TextProps } from '../text/text'

/** Underlined words that lead somewhere, alone or within a sentence. */
export const TextLink = (props: TextProps) => <Text underline accessibilityRole="link" {...props} />
