import { Button, colours, Image, Text, View } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'

type SignInTileProps = {
  title: string
  body: string
  buttonLabel: string
  imageUrl: string
  onButtonPress: () => void
}

/** Leads a customer who has an account to the sign-in. */
export function SignInTile({ title, body, buttonLabel, imageUrl, onButtonPress }: SignInTileProps) {
  return (
    <View bgColor={colours.flavours['off-white'].value} borderRadius={16} padding="xl" gap="md">
      <Text type="brand" variant="subheading" numberOfLines={3} allowFontScaling={false}>
        {title}
      </Text>
      <View row centerV gap="md">
        <View flex gap="lg">
          <HTMLText text={body} />
          {buttonLabel ? (
            <Button label={buttonLabel} onPress={onButtonPress} testID="message-tile-button" />
          ) : null}
        </View>
        {imageUrl ? (
          <Image source={{ uri: imageUrl }} contentFit="contain" style={{ width: '32%', height: 120 }} />
        ) : null}
      </View>
    </View>
  )
}
