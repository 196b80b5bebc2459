import {
  Button,
  colours,
  Expandable,
  ExpandableContent,
  ExpandableHeader,
  Icon,
  spacing,
  Stack,
  Text,
  TextInput,
  View,
} from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { AppliedCode } from './applied-code'
import { useDiscountCodeForm } from './use-discount-code-form'

/** Takes a discount code, and lists those that are applied. */
export function DiscountCodeForm() {
  const { t } = useTranslation()
  const form = useDiscountCodeForm()
  const { discountInputValue: value, isExpanded } = form
  return (
    <Stack spacing="md">
      <Expandable
        expanded={isExpanded}
        borderWidth={1}
        borderRadius={8}
        borderColor={colours.neutral.smoke.value}
        bgColor={colours.neutral.white.value}
      >
        <ExpandableHeader
          onPress={form.toggleExpandedState}
          testID="discount-code-form-header"
          style={{ minHeight: 48, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' }}
        >
          <Text style={{ flex: 1 }}>{t('Basket.applyDiscountCode')}</Text>
          <Icon name={isExpanded ? 'MinusOutline' : 'PlusOutline'} width={16} height={16} />
        </ExpandableHeader>
        <ExpandableContent style={{ padding: 16, paddingTop: 8, gap: spacing.sm }}>
          <View row alignItems="flex-start" gap="md">
            <View flex>
              <TextInput
                ref={form.discountCodeFormRef}
                label={t('Basket.discountInputLabel')}
                value={value}
                onChangeText={form.onDiscountInputValueChange}
                error={form.errorMessage}
                returnKeyType="done"
                onSubmitEditing={form.onAddPress}
                testID="discount-code-form-text-input"
              />
            </View>
            <Button
              fullWidth={false}
              label={t('Basket.addButtonLabel')}
              accessibilityLabel={
                value ? t('Basket.A11y.applyDiscountToBasket', { discountCode: value }) : undefined
              }
              loading={form.loading}
              onPress={form.onAddPress}
              style={{ minWidth: 88, alignSelf: 'flex-start' }}
            />
          </View>
          <Text variant="legal" color={colours.neutral.silver.value}>
            {t('Basket.applyDiscountTip')}
          </Text>
        </ExpandableContent>
      </Expandable>
      {form.discountCodes.map((discount) => (
        <AppliedCode
          key={discount.code}
          discount={discount}
          onRemovePress={() => {
            if (discount.code) form.onRemovePress(discount.code, discount.type === 'voucher')
          }}
        />
      ))}
    </Stack>
  )
}
