import { colours } from '../../tokens/colours'
import { Image } from '../image/image'
import { Text } from '../text/text'
import { View } from '../view/view'

export type ContentHeaderProps = { title?: string; imgUrl?: string; accessibilityLabel?: string }

/** Opens an information page, with a partner's logo in the corner. */
export const ContentHeader = ({ title, imgUrl, accessibilityLabel }: ContentHeaderProps) => (
  <View paddingVertical="mega" marginBottom="xl" bgColor={colours.flavours.beige.value}>
    <View column="page" paddingHorizontal="xl">
      <Text accessibilityRole="header" type="brand" variant="heading_3">
        {title}
      </Text>
    </View>
    <View absolute top={0} right={0} width={90} height={50}>
      <Image
        source={{ uri: imgUrl }}
        contentFit="contain"
        alt={accessibilityLabel}
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  </View>
)
