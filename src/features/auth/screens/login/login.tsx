import {
  Button,
  colours,
  KeyboardScrollView,
  LoadingSpinner,
  Stack,
  Text,
  View,
} from '@/components/design-system'
import { Trans } from '@/i18n/trans'

import { useLogin, type LoginRoute } from './hooks/use-login'

type LoginProps = { route?: LoginRoute }

export function Login({ route }: LoginProps) {
  const login = useLogin(route)
  const { t, wrapperViewProps } = login
  return (
    <View flex bgColor={colours.neutral.white.value}>
      {login.isBusy && <LoadingSpinner />}
      <KeyboardScrollView
        testID="login-container"
        verticalOffset={60}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <View
          fullWidth
          maxWidth={480}
          paddingHorizontal="lg"
          paddingTop="jumbo"
          paddingBottom="lg"
          alignSelf="center"
        >
          <Stack spacing="lg">
            <Text type="brand" variant="heading_3" textAlign="center" role="heading">
              {t('CreateAccount.welcome')}
            </Text>
            <View {...wrapperViewProps} padding="lg">
              <Text variant="subheading" textAlign="center">
                {t('CreateAccount.alreadyHaveAnAccount')}
              </Text>
              <View fullWidth marginTop="lg">
                <Button
                  label={t('CreateAccount.signIn')}
                  testID="login-sign-in-cta"
                  onPress={() => void login.handleSignIn()}
                />
              </View>
            </View>
            <View {...wrapperViewProps} padding="lg">
              <Text variant="subheading" textAlign="center">
                {t('CreateAccount.dontHaveAnAccount')}
              </Text>
              <View fullWidth marginTop="lg">
                <Button
                  variant="outlined"
                  label={t('CreateAccount.createAnAccount')}
                  testID="login-create-account-cta"
                  onPress={login.handleCreateAccountPress}
                />
              </View>
            </View>
            <Text testID="privacy-policy-text" variant="caption" textAlign="center">
              <Trans
                i18nKey="CreateAccount.signInPrivacyPolicyNotice"
                components={{
                  PrivacyPolicyLink: (
                    <Text
                      variant="caption"
                      bold
                      role="link"
                      color={colours.brand.hover.value}
                      onPress={() => void login.navigateToPrivacyPolicy()}
                    />
                  ),
                }}
              />
            </Text>
          </Stack>
        </View>
      </KeyboardScrollView>
    </View>
  )
}
