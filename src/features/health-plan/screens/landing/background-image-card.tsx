import { Button, colours, Image, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'

type BackgroundImageCardProps = {
  imageUri: string
  header: string
  body: string
  buttonLabel: string
  onButtonPress: () => void
}

const white = colours.neutral.white.value

/** White words on a picture. */
export const BackgroundImageCard = ({
  imageUri,
  header,
  body,
  buttonLabel,
  onButtonPress,
}: BackgroundImageCardProps) => (
  // The words can be read without the picture too.
  <View overflow="hidden" borderRadius={10} bgColor={colours.brand.hover.value}>
    <Image source={{ uri: imageUri }} style={{ position: 'absolute', width: '100%', height: '100%' }} />
    <View width="60%" padding="xl" minHeight={190} justifyContent="center" gap="md">
      <Heading variant="subheading" color={white}>
        {header}
      </Heading>
      <Text variant="legal" color={white}>
        {body}
      </Text>
      <Button
        label={buttonLabel}
        size="small"
        theme="white"
        fullWidth={false}
        style={{ alignSelf: 'flex-start' }}
        onPress={onButtonPress}
      />
    </View>
  </View>
)
