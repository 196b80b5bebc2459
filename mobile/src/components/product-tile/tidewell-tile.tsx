import { colours } from '../../tokens/colours'
import { Tag } from '../tag/tag'
import { Text } from '../text/text'
import { View } from '../view/view'

export type TidewellTileProps = { heading: string; subheading: string }

const { light, base } = colours.subscription

/** What a product costs on repeat delivery, at the foot of its tile. */
export const TidewellTile = ({ heading, subheading }: TidewellTileProps) => (
  <View
    marginTop="lg"
    paddingTop={40}
    paddingBottom="sm"
    paddingHorizontal="lg"
    borderRadius={8}
    bgColor={light.value}
    testID="tidewell-tile"
  >
    <View absolute top={0} left={0}>
      <Tag label="tidewell" iconName="TidewellFill" theme="subscription" />
    </View>
    <Text color={base.value}>{subheading}</Text>
    <Text variant="heading_3" color={base.value}>
      {heading}
    </Text>
  </View>
)
