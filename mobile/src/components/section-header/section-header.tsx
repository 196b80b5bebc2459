import { colours } from '../../tokens/colours'
import { Icon, type IconName } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'

export type SectionHeaderProps = {
  label?: string | undefined
  icon?: IconName | undefined
  backgroundColor?: string | undefined
}

/** The bar at the head of a titled section. */
export const SectionHeader = ({
  label,
  icon,
  backgroundColor = colours.neutral.snow.value,
}: SectionHeaderProps) => (
  <View
    row
    centerV
    marginBottom="xl"
    paddingHorizontal="xl"
    paddingVertical="md"
    borderRadius={8}
    bgColor={backgroundColor}
  >
    {icon ? <Icon name={icon} width={16} height={16} /> : null}
    <Text variant="subheading" accessibilityRole="header" style={{ marginLeft: 12, flexShrink: 1 }}>
      {label}
    </Text>
  </View>
)
