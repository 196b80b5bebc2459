/*
 * Sets an icon and a text side by side in a row, centred vertically.
 */
import { Icon, type IconName } from '../icon/icon'
import { Text, type TextProps, type TextVariant } from '../text/text'
import { View } from '../view/view'

export type IconWithTitleProps = {
  title: string
  icon: IconName
  iconHeight?: number | undefined
  iconWidth?: number | undefined
  iconColor?: string | undefined
  textVariant?: TextVariant | undefined
  /**
   * Spread after `textVariant`, so a variant in here wins. Its style is merged last and can
   * override the left padding of 8 and the shrinking that keeps a long title inside the row.
   */
  textProps?: TextProps | undefined
}

export const IconWithTitle = ({
  title,
  icon,
  iconHeight = 15,
  iconWidth = 15,
  iconColor,
  textVariant = 'subheading',
  textProps,
}: IconWithTitleProps) => (
  <View row centerV>
    <Icon name={icon} width={iconWidth} height={iconHeight} color={iconColor} />
    <Text variant={textVariant} {...textProps} style={[{ paddingLeft: 8, flexShrink: 1 }, textProps?.style]}>
      {title}
    </Text>
  </View>
)
