import { colours } from '../../tokens/colours'
import { Image } from '../image/image'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'

export type ErrorDisplayProps = {
  /** What the picture shows, for screen readers. */
  a11y?: string | undefined
  imageUrl?: string | undefined
  translationStrings: { heading: string; subheading: string; text: string }
}

/** Fills a screen that could not be loaded. */
export const ErrorDisplay = ({ a11y, imageUrl, translationStrings }: ErrorDisplayProps) => (
  <Stack
    flex
    spacing="sm"
    alignItems="center"
    paddingHorizontal="lg"
    paddingVertical="mega"
    bgColor={colours.flavours['off-white'].value}
    testID="error-display"
  >
    <Image
      source={{ uri: imageUrl }}
      style={{ width: 317, height: 234, maxWidth: '100%' }}
      contentFit="contain"
      testID="error-image"
      alt={a11y}
    />
    <Text type="brand" variant="heading_2" textAlign="center" style={{ paddingBottom: 8 }}>
      {translationStrings.heading}
    </Text>
    <Text variant="subheading" textAlign="center">
      {translationStrings.subheading}
    </Text>
    <Text textAlign="center" style={{ paddingHorizontal: 12 }}>
      {translationStrings.text}
    </Text>
  </Stack>
)
