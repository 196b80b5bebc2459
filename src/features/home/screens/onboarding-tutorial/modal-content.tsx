import { useWindowDimensions } from 'react-native'

import { Text, VideoPlayer, View } from '@/components/design-system'
import { config } from '@/platform/config'

type ModalContentProps = { heading: string; content: string; videoSource: string }

/** On a tall screen it would else reach into the dots under the steps. */
const tallestFilm = 330
const thumbnail = `${config.CDN_BASE_URL}images/onboarding-tutorial-image.png`

/** One step of the tutorial: a few words and a short film. */
export function ModalContent({ heading, content, videoSource }: ModalContentProps) {
  const { height } = useWindowDimensions()
  return (
    <View paddingHorizontal="xxl">
      <Text type="brand" variant="heading_2" textAlign="center" accessibilityRole="header">
        {heading}
      </Text>
      <View minHeight={100} marginVertical="sm" justifyContent="center">
        <Text textAlign="center">{content}</Text>
      </View>
      <View width={200} alignSelf="center">
        <VideoPlayer
          source={videoSource}
          thumbnailUrl={thumbnail}
          thumbnailTitle=""
          height={Math.min(Math.round(height * 0.36), tallestFilm)}
        />
      </View>
    </View>
  )
}
