import { Pressable } from 'react-native'

import { colours } from '../../../tokens/colours'
import { spacing } from '../../../tokens/spacing'
import { PressMargin } from '../../../utilities/press-margin'
import { Icon } from '../../icon/icon'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { BasketItemProps } from '../types'

const { error, neutral } = colours

type StockAndRemoveProps = Pick<
  BasketItemProps,
  'stockTitle' | 'stockMessage' | 'onRemovePress' | 'accessibilityLabel' | 'translationStrings'
>

/** The first row of a line: what is wrong with its stock, and the way to remove it. */
export const StockAndRemove = ({
  stockTitle,
  stockMessage,
  onRemovePress,
  accessibilityLabel,
  translationStrings: words,
}: StockAndRemoveProps) => (
  <View row alignItems="flex-start" justifyContent="flex-end" marginBottom={stockTitle ? 'md' : 'zero'}>
    {stockTitle ? (
      <View
        flexS
        bgColor={error.light.value}
        paddingVertical="sm"
        paddingHorizontal="lg"
        style={{ borderTopStartRadius: 8, borderBottomRightRadius: 8, marginRight: 'auto' }}
      >
        <Text variant="legal" bold color={error.base.value}>
          {stockTitle}
        </Text>
        <Text variant="legal">{stockMessage}</Text>
      </View>
    ) : null}
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={16}
      onPress={() => onRemovePress?.()}
      testID="basket-item-remove-button"
      style={({ pressed }) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing.xxs,
        margin: 16,
        opacity: pressed ? 0.6 : 1,
      })}
    >
      <PressMargin slop={16} />
      <Icon name="DeleteFill" width={16} height={16} color={neutral.silver.value} />
      <Text variant="legal" bold color={neutral.silver.value}>
        {words.removeButton}
      </Text>
    </Pressable>
  </View>
)
