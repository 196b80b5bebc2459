import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { colours, spacing, Text, VideoPlayer } from '@/components/design-system'
import type { AccordionVideo } from '@/features/content/types'
import { useTranslation } from '@/i18n/use-translation'

type Props = { video: AccordionVideo; question: string; isPaused: boolean }

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: colours.neutral.smoke.value, borderRadius: 8, overflow: 'hidden' },
  caption: { minHeight: 100, padding: spacing.lg, justifyContent: 'center' },
})

/** Share of the window's width. */
const playerHeight = 0.681

export const VideoCard = ({ video, question, isPaused }: Props) => {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  return (
    <View style={styles.card}>
      <VideoPlayer
        source={video.sourceUrl}
        thumbnailUrl={video.thumbnailUrl}
        thumbnailTitle={video.title}
        height={width * playerHeight}
        shouldPause={isPaused}
        testID="questions-accordion-video-player"
      />
      <View style={styles.caption}>
        <Text variant="subheading">{t('Support.CommonQuestions.advice')}</Text>
        <Text type="brand">{question}</Text>
      </View>
    </View>
  )
}
