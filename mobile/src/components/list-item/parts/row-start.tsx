import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'
import { Image } from '../../image/image'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { ListItemProps } from '../types'

type RowStartProps = Pick<
  ListItemProps,
  'leftIconName' | 'leftIconColor' | 'leftIconProps' | 'leftIconText' | 'src'
>

/** The icon and the picture before a row's text. */
export const RowStart = ({
  leftIconName,
  leftIconColor,
  leftIconProps,
  leftIconText,
  src,
}: RowStartProps) => (
  <>
    {leftIconName ? (
      <View alignItems="center">
        <Icon
          name={leftIconName}
          width={16}
          height={16}
          color={leftIconColor}
          testID="left-icon"
          {...leftIconProps}
        />
        {leftIconText ? (
          <Text variant="caption" color={colours.neutral.silver.value}>
            {leftIconText}
          </Text>
        ) : null}
      </View>
    ) : null}
    {src ? (
      <Image
        source={{ uri: src }}
        style={{ width: 50, height: 50, borderRadius: 25, marginRight: 16 }}
        testID="list-item-image"
      />
    ) : null}
  </>
)
