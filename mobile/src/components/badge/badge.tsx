import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { Icon, type IconName } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'

export type BadgeProps = {
  label?: string
  iconName?: IconName
  bold?: boolean
  color?: string
  textColor?: string
  width?: number
  height?: number
  shadow?: boolean
  style?: StyleProp<ViewStyle>
  labelStyles?: StyleProp<TextStyle>
}

const dropShadow: ViewStyle = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 4 },
  shadowOpacity: 0.3,
  shadowRadius: 5.65,
  elevation: 8,
}

/** The small circle that carries a count or a tick. */
export function Badge({
  label,
  iconName,
  bold = false,
  color = colours.brand.base.value,
  textColor = colours.neutral.white.value,
  width = 20,
  height = 20,
  shadow,
  style,
  labelStyles,
}: BadgeProps) {
  return (
    <View
      center
      width={width}
      height={height}
      bgColor={color}
      borderRadius={width / 2}
      style={[shadow && dropShadow, style]}
      testID="badge-container"
    >
      {iconName ? <Icon name={iconName} width={14} color={textColor} testID="badge-icon" /> : null}
      {label ? (
        <Text
          variant="legal"
          bold={bold}
          color={textColor}
          style={labelStyles}
          maxFontSizeMultiplier={1.1}
          testID="badge-label"
        >
          {label}
        </Text>
      ) : null}
    </View>
  )
}
