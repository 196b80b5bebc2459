import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { Stack, Text, TextLink, View } from '@/components/design-system'
import { selectCustomerEmail } from '@/features/customer/customer-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

/** Where a guest's confirmation goes, and the way back to correct it. */
export function GuestEmail() {
  const { t } = useTranslation()
  const open = useOpen()
  const isSignedIn = useIsSignedIn()
  const email = useAppSelector(selectCustomerEmail)
  if (isSignedIn || !email) return null
  return (
    <View row noWrap centerV justifyContent="space-between" gap="lg">
      <Stack flexS>
        <Text variant="caption">{t('Checkout.yourEmail')}</Text>
        <Text medium testID="checkout-guest-email">
          {email}
        </Text>
      </Stack>
      <TextLink
        variant="caption"
        bold
        accessibilityLabel={t('Checkout.changeEmailA11y')}
        onPress={() => open('CheckoutScreen')}
      >
        {t('Checkout.changeEmail')}
      </TextLink>
    </View>
  )
}
