/*
 * Shows the quantity of a product under its heading, either as a picker or, when fixed, as a bare
 * number. It keeps no quantity of its own: a choice goes to handleQuantityChange, and the new
 * number appears once the parent passes it back.
 */
import type { TextStyle, ViewStyle } from 'react-native'

import { colours, PickerSelect, Stack, Text, View } from '@/components/design-system'
import { PickerIcon } from '@/components/picker-icon/picker-icon'
import { useTranslation } from '@/i18n/use-translation'

type ProductQuantitySelectorProps = {
  quantity: number
  quantityOptions: { label: string; value: number }[]
  /**
   * Gets a number in each case, because the picked value goes through Number first.
   */
  handleQuantityChange: (value: number) => void
  disabled?: boolean
  /** Never to be chosen: the number stands alone. */
  isFixed?: boolean
}

export function ProductQuantitySelector({
  quantity,
  quantityOptions,
  handleQuantityChange,
  disabled = false,
  isFixed = false,
}: ProductQuantitySelectorProps) {
  const { t } = useTranslation()
  // Both platforms share this style. Its 48 is half of the 96 wide frame, which leaves the other
  // half for the icon.
  const input: TextStyle = {
    width: 48,
    height: 48,
    padding: 0,
    // Its icon has a cell of its own.
    paddingRight: 0,
    textAlign: 'center',
    fontFamily: 'Nunito_700Bold',
    borderRadius: 4,
    color: disabled ? colours.neutral.ash.value : colours.neutral.black.value,
    backgroundColor: colours.neutral.white.value,
  }
  // The width matches the container and the picker's maxWidth, so the three have to change
  // together. The border turns from ash to smoke when disabled.
  const frame: ViewStyle = {
    width: 96,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.neutral[disabled ? 'smoke' : 'ash'].value,
  }
  // Put on the picker's touchable wrapper, so a screen reader hears the current quantity; the
  // fixed number doesn't use it.
  const label = t('ProductDetails.a11y.itemQuantity', { quantity: String(quantity) })
  return (
    <Stack spacing="sm">
      <Text variant="subheading" medium>
        {t('ProductDetails.quantity')}
      </Text>
      <View testID="product-details-quantity-container" width={96}>
        {isFixed ? (
          <Text bold>{quantity}</Text>
        ) : (
          <PickerSelect
            items={quantityOptions}
            value={quantity}
            onValueChange={(value) => handleQuantityChange(Number(value))}
            disabled={disabled}
            touchableWrapperProps={{ accessibilityLabel: label }}
            Icon={() => <PickerIcon disabled={disabled} />}
            style={{
              viewContainer: { maxWidth: 96 },
              inputIOS: input,
              inputAndroid: input,
              inputIOSContainer: frame,
              inputAndroidContainer: frame,
            }}
          />
        )}
      </View>
    </Stack>
  )
}
