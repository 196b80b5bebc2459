import { Pressable, type PressableProps } from 'react-native'

import { colours } from '../../tokens/colours'
import {
  IconWithBackground,
  type IconWithBackgroundProps,
} from '../icon-with-background/icon-with-background'
import { Text } from '../text/text'
import { View } from '../view/view'

export type AccountCardProps = {
  header: string
  body: string
  iconProps: IconWithBackgroundProps
  accountCardButtonProps: Omit<PressableProps, 'children'> & { label: string }
  testId?: string | undefined
}

/** One area of the account, with the link that opens it. */
export function AccountCard({
  header,
  body,
  iconProps,
  accountCardButtonProps: { label, ...link },
  testId = 'account-card',
}: AccountCardProps) {
  return (
    <View
      justifyContent="center"
      minHeight={135}
      paddingHorizontal={16}
      marginBottom={16}
      borderRadius={4}
      bgColor={colours.neutral.white.value}
      testID={testId}
    >
      <View row centerV width="80%">
        <IconWithBackground {...iconProps} />
        <View flexS minHeight={100} margin={16} justifyContent="space-between" gap="xxs">
          <Text bold>{header}</Text>
          <Text variant="caption">{body}</Text>
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={`${label}, ${header}`}
            hitSlop={12}
            {...link}
          >
            <Text variant="caption" bold underline>
              {label}
            </Text>
          </Pressable>
        </View>
      </View>
    </View>
  )
}
