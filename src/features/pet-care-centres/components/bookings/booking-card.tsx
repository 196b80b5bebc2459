import { Button, colours, Stack, Text, View } from '@/components/design-system'

type BookingCardProps = {
  tag: string
  heading: string
  description: string
  /** Without its label the card only informs. */
  button?: string | undefined
  onPress: () => void
}

/** Something to book, with the way there. */
export const BookingCard = ({ tag, heading, description, button, onPress }: BookingCardProps) => (
  <View
    minHeight={332}
    borderRadius={8}
    paddingVertical="xl"
    paddingHorizontal="mega"
    justifyContent="space-between"
    bgColor={colours.flavours['warm-grey'].value}
  >
    <Stack spacing="md">
      <Text bold>{tag}</Text>
      <Text type="brand" variant="subheading" medium accessibilityRole="header">
        {heading}
      </Text>
      <Text>{description}</Text>
    </Stack>
    {button ? (
      <Button
        label={button}
        onPress={onPress}
        fullWidth={false}
        style={{ alignSelf: 'flex-start', marginTop: 8 }}
      />
    ) : null}
  </View>
)
