/*
 * Adapts the design system's AccountCard for the overview: icon size and colours are fixed here,
 * and label and press handler are folded into the card's button props.
 */
import { AccountCard, colours, type IconName } from '@/components/design-system'

type OverviewCardProps = {
  header: string
  body: string
  iconName: IconName
  buttonLabel: string
  onPress: () => void
  testId?: string
}

export const OverviewCard = ({ iconName, buttonLabel, onPress, ...card }: OverviewCardProps) => (
  <AccountCard
    {...card}
    iconProps={{
      name: iconName,
      size: 65,
      color: colours.brand.dark.value,
      bgColor: colours.flavours.beige.value,
    }}
    accountCardButtonProps={{ label: buttonLabel, onPress }}
  />
)
