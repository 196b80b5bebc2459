import type { StyleProp, ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { IconButton } from '../icon-button/icon-button'
import { Icon, type IconName, type IconProps } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'

export type ActionSheetHeaderProps = {
  /** The id under which the sheet is shown. */
  id: string
  title?: string
  color?: string
  type?: 'body' | 'brand'
  fontWeight?: 'medium' | 'bold' | 'regular'
  leftIconName?: IconName
  leftIconProps?: Partial<IconProps>
  showCloseButton?: boolean
  /** Called as soon as the sheet is asked to close. */
  onClose?: () => void
  style?: StyleProp<ViewStyle>
}

/** The title row of a bottom sheet. Its cross closes the sheet. */
export function ActionSheetHeader({
  id,
  title,
  color,
  type = 'body',
  fontWeight = 'medium',
  leftIconName,
  leftIconProps,
  showCloseButton = true,
  onClose,
  style,
}: ActionSheetHeaderProps) {
  const close = async () => {
    // Loaded already, since a sheet is open; named here it would load with the first screen.
    const { SheetManager } = await import('react-native-actions-sheet')
    void SheetManager.hide(id)
    onClose?.()
  }

  return (
    <View
      row
      centerV
      fullWidth
      justifyContent="space-between"
      marginVertical="md"
      minHeight={60}
      paddingBottom={10}
      borderBottomWidth={1}
      borderColor={colours.neutral.snow.value}
      style={style}
    >
      <View row centerV flexS paddingHorizontal="xxl" width="85%" style={{ gap: spacing.xxl }}>
        {leftIconName ? <Icon name={leftIconName} {...leftIconProps} /> : null}
        {title ? (
          <Text
            variant="subheading"
            type={type}
            color={color}
            accessibilityRole="header"
            style={{ flexShrink: 1 }}
            {...{ [fontWeight]: true }}
          >
            {title}
          </Text>
        ) : null}
      </View>
      {showCloseButton ? (
        <View marginRight={26}>
          <IconButton
            variant="ghost"
            size="large"
            iconName="CrossOutline"
            iconProps={{ width: 24, color }}
            testID="action-sheet-header-close"
            accessibilityLabel="Dismiss action sheet"
            onPress={() => void close()}
          />
        </View>
      ) : null}
    </View>
  )
}
