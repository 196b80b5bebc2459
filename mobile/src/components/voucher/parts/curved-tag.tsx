import { colours } from '../../../tokens/colours'
import { Text } from '../../text/text'
import { View } from '../../view/view'

/** The label in the corner of a new voucher. */
export const CurvedTag = ({ text }: { text: string | undefined }) => (
  <View
    absolute
    top={1}
    right={1}
    minWidth={49}
    height={24}
    alignItems="flex-end"
    bgColor={colours.flavours.lime.value}
    testID="curved-tag"
    style={{ paddingTop: 4, paddingHorizontal: 10, borderBottomLeftRadius: 8, borderTopRightRadius: 11 }}
  >
    <Text variant="legal" bold color={colours.brand.dark.value} maxFontSizeMultiplier={1.1}>
      {text}
    </Text>
  </View>
)
