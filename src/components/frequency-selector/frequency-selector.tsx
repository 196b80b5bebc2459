import type { TextStyle, ViewStyle } from 'react-native'

import {
  colours,
  Icon,
  PickerSelect,
  spacing,
  Stack,
  Text,
  View,
  type PickerSelectProps,
} from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type Props = Pick<PickerSelectProps, 'items' | 'placeholder' | 'testID' | 'disabled'> & {
  frequency?: PickerSelectProps['value']
  onFrequencyPickerChange: NonNullable<PickerSelectProps['onValueChange']>
  /** Marks the field as wrong and stands under it. */
  pickerError?: string | undefined
}

const error = colours.error.base.value

function stylesFor(colour: string) {
  const input: TextStyle = {
    color: colour,
    minHeight: 45,
    textAlign: 'left',
    paddingLeft: spacing.lg,
    // Long words end before the icons.
    paddingRight: 72,
    fontWeight: '400',
  }
  const container: ViewStyle = {
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colour,
  }
  return {
    inputIOS: input,
    inputAndroid: input,
    inputIOSContainer: container,
    inputAndroidContainer: container,
    viewContainer: { maxWidth: '100%' },
    iconContainer: { justifyContent: 'center', marginRight: spacing.lg },
  } satisfies PickerSelectProps['style']
}

const Chevron = () => <Icon name="ChevronDownOutline" width={14} />

const WarningAndChevron = () => (
  <Stack horizontal centerV spacing="lg">
    <Icon name="WarningOutline" testID="warning-icon" color={error} width={16} />
    <Chevron />
  </Stack>
)

/** How often a repeat delivery comes. */
export function FrequencySelector({
  frequency,
  onFrequencyPickerChange,
  pickerError,
  testID = 'frequency-selector',
  ...picker
}: Props) {
  const { t } = useTranslation()
  const label = t('ProductDetails.purchaseFrequency.deliveryFrequency')
  return (
    <View>
      <PickerSelect
        {...picker}
        testID={testID}
        touchableWrapperProps={{
          testID,
          accessibilityLabel: pickerError ? `${label} ${pickerError}` : label,
        }}
        value={frequency}
        onValueChange={onFrequencyPickerChange}
        style={stylesFor(pickerError ? error : colours.brand.dark.value)}
        Icon={pickerError ? WarningAndChevron : Chevron}
      />
      {pickerError ? (
        <View marginTop="xs" paddingHorizontal="lg" role="alert" testID="tidewell-picker-error">
          <Text variant="legal" color={error}>
            {pickerError}
          </Text>
        </View>
      ) : null}
    </View>
  )
}
