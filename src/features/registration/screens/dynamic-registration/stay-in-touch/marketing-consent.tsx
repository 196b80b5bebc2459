import { ScrollView } from 'react-native'

import {
  Alert,
  Button,
  columnWidths,
  Skeleton,
  Stack,
  Text,
  TextLink,
  TextWithTooltips,
  View,
} from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { OptOut } from '@/features/registration/components/opt-out/opt-out'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'

import { copySkeleton } from '../skeletons'
import type { StepProps } from '../types'
import { Benefit } from './benefit'
import { mapTooltips, useMarketingConsent } from './use-marketing-consent'

const optOuts = [
  { name: 'email', text: 'email' },
  { name: 'sms', text: 'text' },
] as const

/** What the new member hears from the club. */
export function MarketingConsent({ onStepSubmit, flowName }: StepProps) {
  const { t } = useTranslation()
  const consent = useMarketingConsent(onStepSubmit)
  const { screenContent: content, readMore } = consent
  const isVipLinking = useAppSelector((state) => state.registration.isVipLinking)
  const { navigateToPrivacyPolicy } = useLegalDocWebView()
  return (
    <ScrollView>
      <View
        fullWidth
        maxWidth={columnWidths.form}
        padding="lg"
        paddingBottom="jumbo"
        gap="xxl"
        style={{ alignSelf: 'center' }}
      >
        <Skeleton isLoading={consent.initialisingContent} layout={copySkeleton}>
          {content ? (
            <Stack spacing="lg">
              <Text
                type="brand"
                variant="heading_3"
                accessibilityRole="header"
                testID="marketing-consent-title"
              >
                {content.firstParagraph.heading}
              </Text>
              <TextWithTooltips
                text={content.firstParagraph.bodyText}
                tooltips={mapTooltips(content.tooltips)}
                imageUrl={content.inlineImages[0]?.image?.url}
                testID="header-summary-subheading"
              />
              <Text>{content.secondParagraph}</Text>
              {content.benefits.map((benefit) => (
                <Benefit key={benefit.text} {...benefit} />
              ))}
              {readMore ? (
                <Text bold underline accessibilityRole="button" onPress={consent.showReadMoreSheet}>
                  {readMore.title}
                </Text>
              ) : null}
            </Stack>
          ) : null}
        </Skeleton>
        <Stack spacing="lg">
          {isVipLinking && flowName === 'StandardEcommRegistrationFlow' ? (
            <Alert
              theme="success"
              iconName="TickCircleFill"
              label={t('MarketingConsent.successfulVIPLink')}
            />
          ) : null}
          <Button
            label={t('MarketingConsent.button')}
            loading={consent.isLoading}
            onPress={consent.onSubmit}
          />
          <Text variant="caption">{t('MarketingConsent.checkboxesHeader')}</Text>
          {optOuts.map(({ name, text }) => (
            <OptOut
              key={name}
              control={consent.control}
              name={name}
              accessibilityLabel={t(`MarketingConsent.a11y.${text}`)}
              label={
                <Text variant="legal">
                  <Trans
                    i18nKey={`MarketingConsent.${text}`}
                    components={{ Underline: <Text variant="legal" underline /> }}
                  />
                </Text>
              }
            />
          ))}
          <Text variant="legal">
            <Trans
              i18nKey="MarketingConsent.checkboxesDisclaimer"
              components={{
                PrivacyPolicyLink: (
                  <TextLink variant="legal" bold onPress={() => void navigateToPrivacyPolicy()} />
                ),
              }}
            />
          </Text>
        </Stack>
      </View>
    </ScrollView>
  )
}
