import { Alert, AnimatedView, animationStyles, Text } from '@/components/design-system'
import { useAuth } from '@/features/customer/use-auth'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

type RegistrationErrorProps = {
  /** Runs when somebody has signed in to the account that there is already. */
  onSignedIn: () => unknown
  isDuplicate: boolean
  isServerError: boolean
  termsError?: string | undefined
}

/** What keeps the account from being created. */
export function RegistrationError({
  onSignedIn,
  isDuplicate,
  isServerError,
  termsError,
}: RegistrationErrorProps) {
  const { t } = useTranslation()
  const { signIn } = useAuth()
  const message = isServerError ? t('Common.errors.generic') : termsError
  if (!isDuplicate && !message) return null
  return (
    <AnimatedView {...animationStyles.fromLeft} style={{ width: '100%' }} testID="registration-error-alert">
      <Alert theme="error" iconName="WarningFill">
        <Text
          variant="caption"
          accessibilityLabel={
            isDuplicate ? undefined : `${t('CreateAccount.a11y.errorSigningUp')}: ${message}`
          }
          style={{ flex: 1, marginLeft: 16 }}
        >
          {isDuplicate ? (
            <Trans
              i18nKey="CreateAccount.duplicateEmailError"
              components={{
                BoldText: (
                  <Text
                    variant="caption"
                    bold
                    underline
                    accessibilityRole="button"
                    onPress={() => void signIn(onSignedIn)}
                  />
                ),
              }}
            />
          ) : (
            message
          )}
        </Text>
      </Alert>
    </AnimatedView>
  )
}
