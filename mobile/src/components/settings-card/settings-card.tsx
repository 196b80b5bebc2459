import { colours } from '../../tokens/colours'
import { TextButton } from '../button/text-button'
import type { IconName } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type SettingsCardProps = {
  title: string
  description?: string | undefined
  onEditPress?: (() => void) | undefined
  accessbilityLabel?: string | undefined
  iconName?: IconName | undefined
  iconLabel?: string | undefined
}

/** A setting with the action that changes it. */
export const SettingsCard = ({
  title,
  description,
  onEditPress,
  accessbilityLabel,
  iconName = 'EditOutline',
  iconLabel = 'Edit',
}: SettingsCardProps) => (
  <View
    row
    justifyContent="flex-start"
    borderRadius={8}
    padding="xl"
    bgColor={colours.neutral.white.value}
    testID={`settings-card-${title}`}
  >
    <View absolute top={24} right={24} zIndex={1} testID={`${title}-edit-button`}>
      <TextButton
        theme="black"
        label={iconLabel}
        labelStyles={{ color: colours.neutral.silver.value }}
        fullWidth={false}
        iconName={iconName}
        iconProps={{ width: 16, height: 16 }}
        accessibilityLabel={accessbilityLabel}
        onPress={onEditPress}
      />
    </View>
    <Stack spacing="lg" flexS>
      <Text bold maxFontSizeMultiplier={1.1} testID="settings-card-name" style={{ paddingRight: 80 }}>
        {title}
      </Text>
      <Text variant="caption" regular testID="settings-card-keep-account">
        {description}
      </Text>
    </Stack>
  </View>
)
