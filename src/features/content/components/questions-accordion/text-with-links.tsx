import { Text, TextLink } from '@/components/design-system'
import type { AccordionHyperlink } from '@/features/content/types'

type Props = { text: string; hyperlinks?: AccordionHyperlink[]; onPress: () => void }

/** Each "{name}" becomes the link of that name; without one it goes. */
export const TextWithLinks = ({ text, hyperlinks = [], onPress }: Props) => {
  // The names stand at the odd places.
  const pieces = text.split(/\{([^{}]+)\}/)
  return (
    <Text testID="questions-accordion-text">
      {pieces.map((piece, index) => {
        if (index % 2 === 0) return piece
        const link = hyperlinks.find(({ name }) => name === piece)
        return link ? (
          <TextLink key={`${piece}-${index}`} onPress={onPress} testID="questions-accordion-text-link">
            {link.title}
          </TextLink>
        ) : null
      })}
    </Text>
  )
}
