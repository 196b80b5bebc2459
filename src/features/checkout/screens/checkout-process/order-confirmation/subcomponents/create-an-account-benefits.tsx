import { Button, colours, Icon, Stack, Text, View } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

import { useFinishOrder } from '../hooks/use-finish-order'

const useCreateAnAccountBenefits = () => {
  const { t } = useTranslation()
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  const { finishAndReplace } = useFinishOrder()
  const navigateToRegistration = () => {
    finishAndReplace('DynamicRegistrationScreen', {
      flowName: 'StandardEcommRegistrationFlow',
      preselectedRadioButton: 'Join',
      onSignInSuccessRoute: { name: 'HomeScreen' },
    })
  }
  return { t, navigateToPrivacyPolicy, navigateToRegistration }
}

/** Invites a guest to keep an account for the next time. */
export function CreateAnAccountBenefits() {
  const { t, navigateToPrivacyPolicy, navigateToRegistration } = useCreateAnAccountBenefits()
  const link = (
    <Text
      variant="legal"
      bold
      color={colours.brand.base.value}
      accessibilityRole="link"
      onPress={() => void navigateToPrivacyPolicy()}
    />
  )
  return (
    <Stack
      spacing="lg"
      padding="xl"
      borderRadius={16}
      borderWidth={1}
      borderColor={colours.neutral.smoke.value}
      bgColor={colours.neutral.white.value}
    >
      <Text variant="subheading" bold textAlign="center" accessibilityRole="header">
        {t('CreateAccount.createAnAccount')}
      </Text>
      <Stack spacing="sm">
        {['fasterCheckout', 'orderHistory', 'exclusiveOffers'].map((benefit) => (
          <View key={benefit} row centerV gap="md">
            <Icon name="TickOutline" height={16} color={colours.brand.base.value} />
            <Text style={{ flex: 1 }}>{t(`CreateAnAccountBenefits.${benefit}`)}</Text>
          </View>
        ))}
      </Stack>
      <Button
        label={t('CreateAccount.createAnAccount')}
        testID="create-account-button"
        onPress={navigateToRegistration}
      />
      <Text variant="legal" textAlign="center" testID="privacy-policy-text">
        <Trans i18nKey="CreateAnAccountBenefits.privacyLink" components={{ PrivacyPolicyLink: link }} />
      </Text>
    </Stack>
  )
}
