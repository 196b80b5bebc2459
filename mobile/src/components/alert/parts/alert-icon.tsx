import { Icon } from '../../icon/icon'
import type { AlertProps } from '../alert'
import { alertTheme } from '../alert-theme'

export const AlertIcon = ({ theme, iconName, iconColor }: AlertProps) =>
  iconName ? (
    <Icon
      name={iconName}
      width={16}
      height={16}
      color={iconColor ?? alertTheme[theme].iconColor}
      testID="alert-icon-left"
    />
  ) : null
