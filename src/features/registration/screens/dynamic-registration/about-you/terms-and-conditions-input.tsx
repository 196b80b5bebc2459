import { useController, useFormContext } from 'react-hook-form'

import { CheckBox, Text, TextLink } from '@/components/design-system'
import { useLegalDocWebView, type LegalDocType } from '@/components/legal-doc/use-legal-doc-web-view'
import { useTranslation } from '@/i18n/use-translation'

import type { SignupFormValues } from './use-signup-form'

/** Its message stands above the form. */
export function TermsAndConditionsInput() {
  const { t } = useTranslation()
  const { control } = useFormContext<SignupFormValues>()
  const { field } = useController({ control, name: 'termsAndConditions' })
  const { openLegalDocWebView } = useLegalDocWebView()
  const link = (docType: LegalDocType, words: string, testID: string) => (
    <TextLink
      variant="legal"
      testID={testID}
      onPress={(event) => {
        // The words around the link tick the box.
        event.stopPropagation()
        void openLegalDocWebView(docType)
      }}
    >
      {words}
    </TextLink>
  )
  return (
    <CheckBox
      checked={field.value}
      onPress={() => field.onChange(!field.value)}
      accessibilityLabel={t('Common.a11y.agreeToTermsAndPrivacyPolicy')}
      label={
        <Text variant="legal">
          {`${t('Common.agreeToTovenwickFamily')} ${t('Common.tovenwick')} `}
          {link('Terms and Conditions', t('Common.termsAndConditions'), 'terms-link')}
          {' and the '}
          {link('Privacy Policy', t('Common.privacyPolicy'), 'privacy-policy-link')}
          {` ${t('Common.understandData')}`}
        </Text>
      }
    />
  )
}
