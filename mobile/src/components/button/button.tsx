import type { ComponentRef, ReactNode, Ref } from 'react'
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { textSize } from '../../tokens/typefaces'
import { accessibility } from '../../utilities/accessibility'
import { hexToRGBA } from '../../utilities/hex-to-rgba'
import { PressMargin } from '../../utilities/press-margin'
import { spokenName } from '../../utilities/spoken-name'
import { Icon, type IconName, type IconProps } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import { BusyMark, isOffWhileBusy } from './busy'
import { buttonTheme, type ButtonTheme } from './button-theme'

export type ButtonVariant = 'filled' | 'outlined' | 'ghost'

export type ButtonProps = Omit<PressableProps, 'children' | 'style' | 'onPress' | 'disabled'> & {
  label?: string
  onPress?: () => void
  variant?: ButtonVariant
  size?: 'large' | 'small'
  theme?: ButtonTheme
  disabled?: boolean
  loading?: boolean
  loadingColor?: string
  fullWidth?: boolean
  iconName?: IconName
  iconOnRight?: boolean
  iconProps?: Partial<IconProps>
  bold?: boolean
  underline?: boolean
  labelStyles?: StyleProp<TextStyle>
  alignItems?: ViewStyle['alignItems']
  style?: StyleProp<ViewStyle>
  /** Shown in place of the icon and the label. */
  children?: ReactNode
  ref?: Ref<ComponentRef<typeof Pressable>>
}

const boxes: Record<'large' | 'small', ViewStyle> = {
  large: { minHeight: 48, paddingVertical: spacing.md, paddingHorizontal: spacing.xxl },
  small: { minHeight: 40, paddingVertical: spacing.sm, paddingHorizontal: spacing.lg },
}

/** A button of text alone is low; a press just above or below counts too. */
const textSlop = { top: 8, bottom: 8 }

function colouring(variant: ButtonVariant, theme: keyof typeof buttonTheme, active: boolean): ViewStyle {
  const colour = buttonTheme[theme]
  if (variant === 'filled') {
    const fill = active ? colour.filled.hover : colour.filled.background
    // Where the system chooses the colours, the edge alone is seen, and shows that it is a button.
    return { backgroundColor: fill, borderColor: 'transparent' }
  }
  if (variant === 'ghost') return { backgroundColor: 'transparent' }
  return {
    backgroundColor: active ? hexToRGBA(colour.outlined.border, 0.08) : 'transparent',
    borderColor: colour.outlined.border,
  }
}

/** The action control of the app. */
export function Button({
  label,
  variant = 'filled',
  size = 'large',
  theme = 'brand',
  disabled = false,
  loading = false,
  loadingColor,
  fullWidth = true,
  iconName,
  iconOnRight,
  iconProps,
  bold = true,
  underline,
  labelStyles,
  alignItems = 'center',
  style,
  children,
  onPress,
  accessibilityLabel,
  ...props
}: ButtonProps) {
  const isOff = disabled || (loading && isOffWhileBusy)
  const row = disabled ? 'disabled' : theme
  const textColour = buttonTheme[row][variant].text
  const iconSize = size === 'small' ? 12 : 16
  const icon = (side: 'left' | 'right') =>
    iconName && (
      <Icon
        name={iconName}
        width={iconSize}
        height={iconSize}
        color={textColour}
        testID={`button-icon-${side}`}
        {...iconProps}
      />
    )

  const contents = children ?? (
    <View row centerV maxWidth="100%" style={{ gap: spacing.md }}>
      {iconOnRight ? null : icon('left')}
      {label ? (
        <View testID="button-underline" borderBottomWidth={underline ? 1 : 0} borderColor={textColour} flexS>
          <Text
            bold={bold}
            textAlign="center"
            color={textColour}
            style={[
              variant === 'ghost' && size === 'large' ? textSize(20, 28) : textSize(16, 18),
              labelStyles,
            ]}
          >
            {label}
          </Text>
        </View>
      ) : null}
      {iconOnRight ? icon('right') : null}
    </View>
  )

  return (
    <Pressable
      {...accessibility({
        accessible: true,
        accessibilityRole: 'button' as const,
        accessibilityState: { busy: loading, disabled: isOff },
        accessibilityLabel: spokenName(label, accessibilityLabel) ?? (loading ? label : undefined),
        ...props,
      })}
      onPress={() => {
        if (!loading) onPress?.()
      }}
      disabled={isOff}
      hitSlop={variant === 'ghost' ? textSlop : undefined}
      style={(state) => {
        const hovered = 'hovered' in state && state.hovered === true
        const rest = loading ? 0.5 : 1
        return [
          {
            alignSelf: 'center',
            alignItems,
            justifyContent: 'center',
            borderRadius: 4,
            borderWidth: variant === 'ghost' ? 0 : 1,
            width: fullWidth ? '100%' : undefined,
            minWidth: fullWidth ? '100%' : 50,
          },
          variant === 'ghost' ? null : boxes[size],
          colouring(variant, row, hovered || state.pressed),
          { opacity: state.pressed ? 0.7 : hovered && variant === 'ghost' ? 0.8 : rest },
          style,
        ]
      }}
    >
      {variant === 'ghost' ? <PressMargin slop={textSlop} /> : null}
      {/* The mark is set anew when the button's own state takes it away. */}
      {loading ? <BusyMark key={String(isOff)} /> : null}
      {loading ? (
        <ActivityIndicator
          accessibilityLabel="Loading"
          testID="button-loading-icon"
          color={
            variant === 'outlined'
              ? colours.neutral.silver.value
              : (loadingColor ?? (variant === 'ghost' ? textColour : colours.neutral.white.value))
          }
          style={{ opacity: 0.5 }}
        />
      ) : (
        contents
      )}
    </Pressable>
  )
}
