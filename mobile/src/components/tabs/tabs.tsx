import { colours } from '../../tokens/colours'
import { View } from '../view/view'
import { Tab, type TabProps } from './tab'

export type TabOption = { label: string; id?: string | undefined; disabled?: boolean | undefined }

export type TabsProps = Pick<
  TabProps,
  'underlined' | 'defaultLabelColor' | 'selectedUnderlineColor' | 'tabStyles'
> & {
  options: TabOption[]
  /** The id of the chosen option, or its label when it has none. */
  selectedTab?: string | undefined
  onTabPress: (id: string) => void
  selectedTabTextColor?: string | undefined
  bgColor?: string | undefined
  accessibilityLabel?: string | undefined
  accessibilityHint?: string | undefined
}

/** A strip of tabs. Its owner keeps which one is chosen. */
export const Tabs = ({
  options,
  selectedTab,
  onTabPress,
  selectedTabTextColor,
  underlined,
  bgColor = underlined ? 'transparent' : colours.neutral.snow.value,
  accessibilityLabel,
  accessibilityHint,
  ...look
}: TabsProps) => (
  <View
    row
    bgColor={bgColor}
    borderRadius={8}
    paddingVertical={5}
    accessibilityRole="tablist"
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
  >
    {options.map(({ label, id = label, disabled }) => (
      <Tab
        key={id}
        {...look}
        label={label}
        id={id}
        disabled={disabled}
        selected={id === selectedTab}
        onPress={onTabPress}
        underlined={underlined}
        selectedTextColor={selectedTabTextColor}
      />
    ))}
  </View>
)
