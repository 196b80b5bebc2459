import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { PressMargin } from '../../utilities/press-margin'
import { Icon, type IconName, type IconProps } from '../icon/icon'

const { brand, neutral } = colours

const shadow: ViewStyle = {
  elevation: 5,
  shadowColor: '#001A',
  shadowOffset: { width: 0, height: 5 },
  shadowOpacity: 0.1,
  shadowRadius: 3,
}

const dark = brand.dark.value
const silver = neutral.silver.value
const snow = neutral.snow.value

type Look = { icon: string; box: ViewStyle }

export type IconButtonVariant = 'filled' | 'outlined' | 'ghost' | 'elevated'

export const iconButtonTheme: Record<'enabled' | 'disabled', Record<IconButtonVariant, Look>> = {
  enabled: {
    filled: { icon: dark, box: { backgroundColor: snow } },
    outlined: { icon: dark, box: { borderWidth: 1, borderColor: dark, backgroundColor: 'transparent' } },
    ghost: { icon: dark, box: {} },
    elevated: { icon: dark, box: { backgroundColor: snow, ...shadow } },
  },
  disabled: {
    filled: { icon: silver, box: { backgroundColor: snow } },
    outlined: { icon: silver, box: { borderWidth: 1, borderColor: silver, backgroundColor: 'transparent' } },
    ghost: { icon: silver, box: { backgroundColor: 'transparent' } },
    elevated: { icon: silver, box: shadow },
  },
}

export type IconButtonProps = Omit<IconProps, 'name' | 'color' | 'width' | 'height' | 'style' | 'onPress'> & {
  iconName?: IconName
  onPress?: () => void
  disabled?: boolean
  variant?: IconButtonVariant
  size?: 'large' | 'small'
  accessibilityLabel?: string
  iconProps?: Pick<Partial<IconProps>, 'color' | 'width' | 'height' | 'style'>
  style?: StyleProp<ViewStyle>
}

/** A round control with an icon only. */
export function IconButton({
  iconName = 'ArrowRightFill',
  onPress,
  disabled = false,
  variant = 'outlined',
  size = 'large',
  accessibilityLabel,
  iconProps,
  style,
  hitSlop,
  ...props
}: IconButtonProps) {
  const look = iconButtonTheme[disabled ? 'disabled' : 'enabled'][variant]
  const side = size === 'large' ? 48 : 40
  const iconSide = typeof iconProps?.width === 'number' ? iconProps.width : size === 'large' ? 16 : 12
  // Presses count up to 20 around the icon, which is a little more than the circle.
  const slop = hitSlop ?? Math.max(0, iconSide / 2 + 20 - side / 2)
  return (
    <Pressable
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID="icon-button-container"
      onPress={onPress}
      hitSlop={slop}
      disabled={disabled}
      style={(state) => [
        { width: side, height: side, borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
        look.box,
        { opacity: state.pressed ? 0.6 : 'hovered' in state && state.hovered ? 0.8 : 1 },
        style,
      ]}
    >
      <PressMargin slop={slop} />
      <Icon
        name={iconName}
        color={iconProps?.color ?? look.icon}
        width={iconSide}
        height={iconSide}
        style={iconProps?.style}
        testID="iconButtonIcon"
        {...props}
      />
    </Pressable>
  )
}
