import { autofill } from '@/components/controlled-input/autofill'
import { ControlledInput } from '@/components/controlled-input/controlled-input'
import {
  Alert,
  Button,
  colours,
  ExpandableRadio,
  KeyboardScrollView,
  LoadingSpinner,
  Stack,
  Text,
  View,
} from '@/components/design-system'

import { useCheckout } from './hooks/use-checkout'

/** Where a shopper whom nobody knows yet signs in, or goes on as a guest. */
export function Checkout() {
  const { t, control, error, checkoutFormErrors, isLoading, ...checkout } = useCheckout()
  const submit = () => void checkout.submitForm()
  return (
    <View flex bgColor={colours.neutral.snow.value}>
      {isLoading ? <LoadingSpinner /> : null}
      <KeyboardScrollView verticalOffset={60} testID="checkout-container">
        {error ? (
          <View fullWidth accessibilityLabel={t('Accessibility.errorSubmittingEmail')}>
            <Alert theme="error" iconName="WarningFill" label={t('Common.somethingWentWrong')} />
          </View>
        ) : null}
        <View column="form" paddingHorizontal="lg" paddingVertical="xxl">
          <Stack spacing="lg">
            <Text variant="heading_2" textAlign="center" role="heading">
              {t('Checkout.secureCheckout')}
            </Text>
            <ExpandableRadio label={t('Checkout.signIn')} onPress={() => void checkout.onSignInPress()} />
            <ExpandableRadio label={t('Checkout.guestCheckout')} selected>
              <Stack spacing="lg">
                <ControlledInput
                  {...autofill.email}
                  required
                  control={control}
                  fieldName="emailAddress"
                  label={t('Checkout.yourEmail')}
                  keyboardType="email-address"
                  returnKeyType="go"
                  onSubmitEditing={submit}
                />
                <Text variant="caption" medium testID="checkout-email-usage-text">
                  {t('Checkout.emailDisclaimer')}
                </Text>
                <Button
                  label={t('Checkout.continueAsGuest')}
                  testID="checkout-continue-as-guest"
                  loading={isLoading}
                  disabled={isLoading || Boolean(checkoutFormErrors.emailAddress)}
                  onPress={submit}
                />
              </Stack>
            </ExpandableRadio>
            <Text variant="legal">
              {`${t('Checkout.personalInfo')} `}
              <Text
                variant="legal"
                bold
                role="link"
                color={colours.brand.base.value}
                onPress={() => void checkout.navigateToPrivacyPolicy()}
              >
                {t('Common.privacyPolicy')}
              </Text>
            </Text>
          </Stack>
        </View>
      </KeyboardScrollView>
    </View>
  )
}
