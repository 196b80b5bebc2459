import { Text } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { plainText } from '@/components/html-text/read-html'

type LabelledTextProps = {
  label: string
  text: string | null | undefined
  accessibilityLabel?: string | undefined
}

/** A bold label and what it says; nothing without a text. */
export const LabelledText = ({ label, text, accessibilityLabel }: LabelledTextProps) =>
  text ? (
    <Text regular accessibilityLabel={accessibilityLabel && `${accessibilityLabel}: ${plainText(text)}`}>
      <Text bold>{label}</Text>
      <HTMLText text={text} />
    </Text>
  ) : null
