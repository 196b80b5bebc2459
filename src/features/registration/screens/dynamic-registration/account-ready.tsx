import { Button, colours, columnWidths, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** The end of a sign-up, in case that its sign-in didn't open by itself. */
export function AccountReady({ onSignIn }: { onSignIn: () => void }) {
  const { t } = useTranslation()
  return (
    <View flex center padding="lg" bgColor={colours.neutral.white.value} testID="account-ready">
      <Stack spacing="lg" fullWidth maxWidth={columnWidths.form}>
        <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
          {t('DynamicRegistration.accountReady.title')}
        </Text>
        <Text textAlign="center">{t('DynamicRegistration.accountReady.body')}</Text>
        <Button label={t('CreateAccount.signIn')} onPress={onSignIn} testID="account-ready-sign-in" />
      </Stack>
    </View>
  )
}
