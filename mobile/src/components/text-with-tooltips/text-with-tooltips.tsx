import { Platform } from 'react-native'

import { Icon } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text, type TextProps } from '../text/text'
import { View } from '../view/view'
import { splitAtTooltips } from './parts/split-at-tooltips'
import type { Tooltip } from './types'

export type TextWithTooltipsProps = Omit<TextProps, 'children'> & {
  text: string
  tooltips?: Tooltip[] | undefined
  /** Any address puts an info icon beside each link. */
  imageUrl?: string | undefined
}

// Android sets a box inside a text a little too high.
const marginBottom = Platform.OS === 'android' ? -4 : 0

/** A paragraph in which placeholders such as {terms} become links to tooltips. */
export const TextWithTooltips = ({ text, tooltips = [], imageUrl, ...textProps }: TextWithTooltipsProps) => (
  <View row centerV>
    <Text {...textProps} style={[textProps.style, { flexShrink: 1 }]}>
      {splitAtTooltips(text, tooltips).map((piece, index) => {
        if (typeof piece === 'string') {
          return (
            <Text key={index} {...textProps}>
              {piece}
            </Text>
          )
        }
        const { title, heading = title, value, onTooltipPress } = piece
        const open = () => onTooltipPress(value, heading)
        return (
          <Stack key={index} horizontal spacing="xs" centerV style={{ maxWidth: '100%' }}>
            <Text
              {...textProps}
              underline
              accessibilityRole="link"
              onPress={open}
              style={[textProps.style, { marginBottom }]}
            >
              {title}
            </Text>
            {imageUrl ? (
              <Icon
                name="InfoFill"
                width={16}
                height={16}
                onPress={open}
                accessibilityLabel={heading}
                testID="icon"
                style={{ marginBottom }}
              />
            ) : null}
          </Stack>
        )
      })}
    </Text>
  </View>
)
