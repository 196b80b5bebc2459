import { Pressable, StyleSheet, View } from 'react-native'

import { spacing } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { PortableText } from '@/components/portable-text/portable-text'
import type { AccordionContent } from '@/features/content/types'
import { useCtaDestination } from '@/features/content/use-cta-destination'

import { TextWithLinks } from './text-with-links'
import { VideoCard } from './video-card'

type Props = { content?: AccordionContent; isItemSelected?: boolean; itemLabel: string }

const styles = StyleSheet.create({ answer: { gap: spacing.md, padding: spacing.lg } })

export const QuestionsAccordionContent = ({ content, isItemSelected = false, itemLabel }: Props) => {
  const { handleButtonPress } = useCtaDestination()
  if (!content) return null
  const { bodyPortableText, bodyText, hyperlinks, htmlText, customElement, videos, ctaDestination } = content
  const follow = () => handleButtonPress(ctaDestination)
  const answer = (
    <>
      {bodyPortableText ? <PortableText value={bodyPortableText} /> : null}
      {bodyText ? <TextWithLinks text={bodyText} hyperlinks={hyperlinks} onPress={follow} /> : null}
      {htmlText ? <HTMLText text={htmlText} /> : null}
      {customElement}
      {videos?.map((video) => (
        <VideoCard key={video.sourceUrl} video={video} question={itemLabel} isPaused={!isItemSelected} />
      ))}
    </>
  )
  return ctaDestination ? (
    <Pressable style={styles.answer} onPress={follow} accessibilityRole="link">
      {answer}
    </Pressable>
  ) : (
    <View style={styles.answer}>{answer}</View>
  )
}
