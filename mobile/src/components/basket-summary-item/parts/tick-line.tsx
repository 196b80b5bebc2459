import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'
import { Text } from '../../text/text'
import { View } from '../../view/view'

/** One way in which a basket line can be had. */
export const TickLine = ({ label }: { label: string }) => (
  <View row centerV gap="sm">
    <Icon name="TickCircleFill" width={12} height={12} color={colours.brand.base.value} />
    <Text variant="legal" color={colours.neutral.silver.value}>
      {label}
    </Text>
  </View>
)
