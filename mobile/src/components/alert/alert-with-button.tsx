import { Text } from '../text/text'
import { View } from '../view/view'
import type { AlertProps } from './alert'
import { alertTheme } from './alert-theme'
import { AlertIcon } from './parts/alert-icon'

export type AlertWithButtonProps = Omit<AlertProps, 'children'> & {
  buttonLabel?: string
  onPress?: () => void
}

/** An alert with one text action under its message. */
export function AlertWithButton({
  theme,
  iconName,
  label,
  iconColor,
  testID,
  buttonLabel,
  onPress,
}: AlertWithButtonProps) {
  const look = alertTheme[theme]
  return (
    <View
      row
      fullWidth
      paddingVertical={14}
      paddingHorizontal="xl"
      bgColor={look.background}
      borderRadius={look.borderRadius}
      accessibilityRole="alert"
      accessibilityLabel={label}
      testID={testID}
    >
      <View center>
        <AlertIcon theme={theme} iconName={iconName} iconColor={iconColor} />
      </View>
      <View style={{ flex: 1 }} alignItems="flex-start">
        {label ? (
          <View paddingLeft="lg" paddingRight="sm">
            <Text variant="caption">{label}</Text>
          </View>
        ) : null}
        {buttonLabel ? (
          <View paddingLeft="lg" marginTop="lg">
            <Text
              variant="caption"
              bold
              underline
              accessibilityRole="button"
              testID="alert-button"
              onPress={onPress}
            >
              {buttonLabel}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  )
}
