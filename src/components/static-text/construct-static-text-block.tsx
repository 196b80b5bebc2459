import { Text, TextLink } from '../design-system'
import { HTMLText } from '../html-text/html-text'

type Link = { name: string; title: string; value: string }
type Bullet = { name: string; value?: string }

/**
 * Lays out a text in which links and bullet points stand as names in curly braces. The elements belong inside one
 * text.
 */
export const constructStaticTextBlock = (
  text: string,
  links: Link[],
  bullets: Bullet[],
  onPress?: (value: string) => void,
) => {
  if (!links.length && !bullets.length) return [<HTMLText key={text} text={text} />]
  return text
    .split(/\{([^{}]+)\}/)
    .filter(Boolean)
    .map((piece, index) => {
      const link = links.find(({ name }) => name === piece)
      if (link)
        return (
          <TextLink key={index} onPress={() => onPress?.(link.value)}>
            {link.title}
          </TextLink>
        )
      const bullet = bullets.find(({ name }) => name === piece)
      return bullet ? (
        <Text key={index}>{`• ${bullet.value ?? ''}`}</Text>
      ) : (
        <HTMLText key={index} text={piece} />
      )
    })
}
