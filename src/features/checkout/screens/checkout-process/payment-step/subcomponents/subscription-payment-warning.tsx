import { Alert, Text, View, type TextProps } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

type SubscriptionPaymentWarningProps = {
  /** The name of the button under it. */
  ctaText: string
  hasSubscriptionItem: boolean
}

const link = { variant: 'caption', underline: true, accessibilityRole: 'link' } satisfies TextProps

/** What a shopper agrees to by paying for a plan. */
export function SubscriptionPaymentWarning({
  ctaText,
  hasSubscriptionItem,
}: SubscriptionPaymentWarningProps) {
  const { t } = useTranslation()
  const { openLegalDocWebView } = useLegalDocWebView()
  if (!hasSubscriptionItem) return null
  const linkTo = (docType: 'Terms and Conditions' | 'Privacy Policy', label: string) => (
    <Text {...link} accessibilityLabel={label} onPress={() => void openLegalDocWebView(docType)} />
  )
  return (
    <Alert theme="warning" iconName="InfoOutline" testID="subscription-payment-warning-container">
      <View flex marginLeft="lg">
        <Text variant="caption">
          <Trans
            i18nKey="Delivery.subsPaymentWarning"
            values={{ ctaText }}
            components={{
              TermsAndConditions: linkTo('Terms and Conditions', t('Payment.A11y.termsAndConditionsLink')),
              PrivacyPolicy: linkTo('Privacy Policy', t('Payment.A11y.privacyPolicyLink')),
            }}
          />
        </Text>
      </View>
    </Alert>
  )
}
