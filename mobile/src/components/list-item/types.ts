import type { StyleProp, ViewStyle } from 'react-native'

import type { IconName, IconProps } from '../icon/icon'
import type { TextProps, TextVariant } from '../text/text'

export type ListItemProps = {
  text?: string | undefined
  /** A smaller line under the text. */
  subText?: string | undefined
  textColor?: string | undefined
  bold?: boolean | undefined
  labelTextType?: TextProps['type']
  /** For a row without `subText`. */
  labelTextVariant?: TextVariant | undefined
  textTestId?: string | undefined
  testID?: string | undefined
  leftIconName?: IconName | undefined
  leftIconColor?: string | undefined
  leftIconProps?: Partial<IconProps> | undefined
  leftIconText?: string | undefined
  /** The address of a round picture before the text. */
  src?: string | undefined
  showChevron?: boolean | undefined
  rightIconName?: IconName | undefined
  rightIconColor?: string | undefined
  rightIconProps?: Partial<IconProps> | undefined
  onPress?: (() => void) | undefined
  /** Where a press leads, which makes the row a link in a browser. */
  href?: string | undefined
  /** What a row is that stands in no menu. */
  role?: 'menuitem' | 'button' | undefined
  disabled?: boolean | undefined
  hideBottomBorder?: boolean | undefined
  hideTopBorder?: boolean | undefined
  backgroundColor?: string | undefined
  borderRadius?: number | undefined
  style?: StyleProp<ViewStyle>
}
