import { Text, type TextVariant } from '../text/text'

export type HighlightTextProps = {
  text: string
  query?: string | undefined
  variant?: TextVariant | undefined
}

/** Shows a text with the first match of a search in bold. */
export function HighlightText({ text, query, variant }: HighlightTextProps) {
  const start = query === undefined ? -1 : text.toLowerCase().indexOf(query.toLowerCase())
  if (query === undefined || start < 0) {
    return (
      <Text variant={variant} testID="no-matching-text">
        {text}
      </Text>
    )
  }
  const end = start + query.length
  return (
    <Text variant={variant}>
      <Text variant={variant}>{text.slice(0, start)}</Text>
      <Text variant={variant} bold>
        {text.slice(start, end)}
      </Text>
      <Text variant={variant} testID="after-query-match">
        {text.slice(end)}
      </Text>
    </Text>
  )
}
