import { colours } from '../../tokens/colours'
import { Button } from '../button/button'
import { Image } from '../image/image'
import { RoundedView } from '../rounded-view/rounded-view'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import type { OfferTileProps } from './offer-tile'

const white = colours.neutral.white.value

export const PrimaryAndInfoTile = ({
  title,
  subTitle,
  buttonText,
  image,
  slug,
  onItemPress,
}: OfferTileProps) => (
  <View
    height={440}
    justifyContent="space-between"
    overflow="hidden"
    borderRadius={8}
    bgColor={colours.action.base.value}
    testID="primary-info-tile"
  >
    <Stack margin="lg" spacing="lg">
      <Text type="brand" variant="heading_3" color={white}>
        {title}
      </Text>
      <Text color={white}>{subTitle}</Text>
      <Button
        theme="white"
        fullWidth={false}
        label={buttonText}
        onPress={() => onItemPress(slug)}
        testID="progress-carousel-button"
        style={{ alignSelf: 'flex-start' }}
      />
    </Stack>
    <RoundedView
      curvePosition="top"
      innerContainerStyle={{ paddingTop: 0 }}
      style={{ backgroundColor: white, alignItems: 'center' }}
    >
      <Image source={{ uri: image }} contentFit="contain" alt={title} style={{ width: 120, height: 120 }} />
    </RoundedView>
  </View>
)
