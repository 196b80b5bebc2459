/*
 * Draws the opt-out boxes for marketing, where a tick means no contact that way.
 * useContactPreferences supplies the form's control, the saving and the state of the customer's
 * record; the boxes join the form through that control and their names. The button stays disabled
 * until the record is there, and a load that failed with nothing to show replaces the whole form
 * with a retry.
 */
import { colours, Stack, Text, TextLink } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { FormScreen } from '@/components/form-screen/form-screen'
import { OptOut } from '@/features/registration/components/opt-out/opt-out'
import { Trans } from '@/i18n/trans'
import { config, isOn } from '@/platform/config'

import { useContactPreferences } from './use-contact-preferences'

const grey = colours.neutral.silver.value

/**
 * `name` is the form's field and `text` the last part of the translation key. They differ for sms,
 * whose words are found under `MarketingConsent.text`. The config flag is read once, when the
 * module loads, so a later change to it wouldn't alter the list.
 */
const optOuts = [
  { name: 'email', text: 'email' },
  { name: 'sms', text: 'text' },
  { name: 'phone', text: 'phone' },
  { name: 'post', text: 'post' },
  ...(isOn(config.SHOW_DIGITAL_MARKETING_OPTION) ? [{ name: 'digital', text: 'digital' } as const] : []),
] as const

/** The ways by which the customer doesn't want to hear of offers. */
export function ContactPreferences() {
  const { t, control, save, isSaving, canSave, navigateToPrivacyPolicy, ...record } = useContactPreferences()
  // This return has to stay below the hook, which must run on each render. A failed refetch with a
  // record at hand doesn't end up here, so the form isn't taken away.
  if (record.hasFailed) return <LoadingFailed onRetry={record.reload} />
  return (
    <FormScreen
      title={t('Settings.contactPreferencesHeader')}
      button={{
        label: t('ContactPreferences.updateButtonCTALabel'),
        onPress: save,
        loading: isSaving,
        disabled: !canSave,
      }}
    >
      <Text>{t('ContactPreferences.subHeading')}</Text>
      <Text variant="caption" color={grey}>
        {t('ContactPreferences.disclaimer')}
      </Text>
      <Stack spacing="lg">
        {optOuts.map(({ name, text }) => (
          <OptOut
            key={name}
            control={control}
            name={name}
            accessibilityLabel={t(`MarketingConsent.a11y.${text}`)}
            label={
              <Text variant="legal" color={grey}>
                <Trans
                  i18nKey={`MarketingConsent.${text}`}
                  components={{ Underline: <Text variant="legal" underline color={grey} /> }}
                />
              </Text>
            }
          />
        ))}
      </Stack>
      <Text variant="legal" color={grey}>
        <Trans
          i18nKey="MarketingConsent.checkboxesDisclaimer"
          components={{
            PrivacyPolicyLink: (
              <TextLink
                variant="legal"
                bold
                color={grey}
                accessibilityLabel={t('ContactPreferences.Accessibility.navigateToPrivacyPolicy')}
                onPress={navigateToPrivacyPolicy}
              />
            ),
          }}
        />
      </Text>
    </FormScreen>
  )
}
