import { Pressable, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { linkOrButton } from '../../utilities/link-or-button'
import { Icon } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import { RowStart } from './parts/row-start'
import type { ListItemProps } from './types'

/** One row of a menu or a list. Without `onPress` it is plain content. */
export function ListItem({
  text,
  subText,
  textColor,
  bold,
  labelTextType = 'body',
  labelTextVariant,
  textTestId,
  testID,
  showChevron = false,
  rightIconName,
  rightIconColor,
  rightIconProps,
  onPress,
  href,
  role = 'menuitem',
  disabled = false,
  hideBottomBorder = false,
  hideTopBorder = true,
  backgroundColor,
  borderRadius = 0,
  style,
  ...start
}: ListItemProps) {
  const frame: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    maxWidth: '100%',
    padding: 16,
    borderColor: colours.neutral.smoke.value,
    borderTopWidth: hideTopBorder ? 0 : 1,
    borderBottomWidth: hideBottomBorder ? 0 : 1,
    borderRadius,
    backgroundColor,
  }
  const contents = (
    <>
      <View row centerV flex gap="sm">
        <RowStart {...start} />
        <View flex={showChevron} flexS gap="sm">
          <Text
            variant={subText ? 'subheading' : labelTextVariant}
            type={labelTextType}
            bold={bold}
            color={textColor}
            testID={textTestId}
          >
            {text}
          </Text>
          {subText ? (
            <Text variant="legal" color={colours.neutral.silver.value} style={{ maxWidth: '75%' }}>
              {subText}
            </Text>
          ) : null}
        </View>
        {showChevron ? (
          <View center width={20} height={20}>
            <Icon name="ChevronRightOutline" width={16} testID={`${text ?? ''}-forward-chevron`} />
          </View>
        ) : null}
      </View>
      {rightIconName ? (
        <Icon name={rightIconName} color={rightIconColor} testID="right-icon" {...rightIconProps} />
      ) : null}
    </>
  )
  if (!onPress) {
    return (
      <View testID={testID} style={[frame, style]}>
        {contents}
      </View>
    )
  }
  return (
    <Pressable
      accessible
      {...linkOrButton(href, onPress)}
      {...(!href && { accessibilityRole: role })}
      disabled={disabled}
      testID={testID}
      style={(state) => [
        frame,
        'hovered' in state && state.hovered === true && { backgroundColor: colours.neutral.snow.value },
        state.pressed && { opacity: 0.6 },
        style,
      ]}
    >
      {contents}
    </Pressable>
  )
}
