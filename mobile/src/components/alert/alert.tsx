import type { ReactNode } from 'react'

import { spacing } from '../../tokens/spacing'
import type { IconName } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import { alertTheme, type AlertTheme } from './alert-theme'
import { AlertIcon } from './parts/alert-icon'

export type AlertProps = {
  theme: AlertTheme
  iconName?: IconName
  label?: string
  /** Formatted text in place of a label. */
  children?: ReactNode
  iconColor?: string
  /** What is said in place of the label. */
  accessibilityLabel?: string
  testID?: string
}

/** The inline message box. */
export function Alert({
  theme,
  iconName,
  label,
  children,
  iconColor,
  accessibilityLabel = label,
  testID,
}: AlertProps) {
  const look = alertTheme[theme]
  return (
    <View
      row
      centerV
      fullWidth
      paddingVertical="lg"
      paddingHorizontal="xl"
      bgColor={look.background}
      borderRadius={look.borderRadius}
      // What is inside may have to be pressed.
      accessible={!children}
      accessibilityRole="alert"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      <AlertIcon theme={theme} iconName={iconName} iconColor={iconColor} />
      {label ? (
        <Text
          variant="caption"
          // With more beside it, each is read by itself.
          {...(!children && { importantForAccessibility: 'no', accessibilityElementsHidden: true })}
          style={{ flex: 1, marginLeft: spacing.lg }}
        >
          {label}
        </Text>
      ) : null}
      {children}
    </View>
  )
}
