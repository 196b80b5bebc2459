import type { Ref } from 'react'
import { Pressable, StyleSheet, type HostInstance } from 'react-native'

import type { SubscriptionOptions } from '@/api/contract/product'
import { colours, RadioButton, Stack, Text, View } from '@/components/design-system'
import type { PurchaseType } from '@/features/product/types'
import { useTranslation } from '@/i18n/use-translation'

import { OneTimePurchaseContent } from './one-time-purchase-content'
import { TidewellContent } from './tidewell-content'

type PurchaseFrequencyProps = {
  purchaseFrequency: PurchaseType
  onFrequencyChange: (type: PurchaseType) => void
  subscriptionOptions: SubscriptionOptions | undefined
  frequency: number
  frequencyPickerError: string
  onFrequencyPickerChange: (value: unknown) => void
  ref: Ref<HostInstance>
}

const subscription = colours.subscription.base.value
const tabs = [
  { type: 'one-time', colour: colours.brand.dark.value, selection: undefined, inner: 'borderRightWidth' },
  { type: 'tidewell', colour: subscription, selection: subscription, inner: 'borderLeftWidth' },
] as const

/** The choice between buying once and on repeat, as two tabs with what each means. */
export function PurchaseFrequency({
  purchaseFrequency,
  onFrequencyChange,
  subscriptionOptions,
  frequency,
  frequencyPickerError,
  onFrequencyPickerChange,
  ref,
}: PurchaseFrequencyProps) {
  const { t } = useTranslation()
  return (
    <Stack ref={ref} spacing="md" testID="purchase-frequency-wrapper">
      <Text variant="subheading" medium>
        {t('ProductDetails.purchaseFrequency.title')}
      </Text>
      <View style={styles.box}>
        <View row role="radiogroup" accessibilityLabel={t('ProductDetails.purchaseFrequency.title')}>
          {tabs.map(({ type, colour, selection, inner }, index) => (
            <Pressable
              key={type}
              testID={`purchase-frequency-tab-${index + 1}`}
              onPress={() => onFrequencyChange(type)}
              // The radio button within is what the keyboard and the screen reader use.
              accessible={false}
              tabIndex={-1}
              style={[styles.tab, type !== purchaseFrequency && { borderBottomColor: line, [inner]: 1 }]}
            >
              <RadioButton
                value={type}
                selected={type === purchaseFrequency}
                onChange={() => onFrequencyChange(type)}
                labelColor={colour}
                selectionColor={selection}
              />
            </Pressable>
          ))}
        </View>
        <View padding="lg">
          {purchaseFrequency === 'one-time' ? (
            <OneTimePurchaseContent />
          ) : (
            <TidewellContent
              frequencies={subscriptionOptions?.frequencies}
              frequencyType={subscriptionOptions?.frequencyType}
              frequency={frequency}
              pickerError={frequencyPickerError}
              onFrequencyPickerChange={onFrequencyPickerChange}
            />
          )}
        </View>
      </View>
    </Stack>
  )
}

const line = colours.neutral.smoke.value
const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: line,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colours.neutral.white.value,
  },
  // Equal halves of whatever width there is.
  tab: {
    flex: 1,
    height: 72,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderColor: line,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
})
