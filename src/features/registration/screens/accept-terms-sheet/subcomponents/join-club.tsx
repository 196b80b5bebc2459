import { useRef } from 'react'
import { ScrollView, type ScrollViewInstance } from 'react-native'

import {
  Alert,
  Button,
  colours,
  Image,
  Stack,
  Text,
  TextLink,
  View,
  type useToast,
} from '@/components/design-system'
import { OptOut } from '@/features/registration/components/opt-out/opt-out'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

import { useAcceptTermsSheet } from '../use-accept-terms-sheet'
import { TermsSwitch } from './terms-switch'

const benefits = [
  { text: 'benefit1', picture: 'label' },
  { text: 'benefit2', picture: 'pets-illustration-vip-club' },
  { text: 'benefit3', picture: 'gifthand' },
]

export function JoinClub({ pageToast }: { pageToast: ReturnType<typeof useToast> }) {
  const { t } = useTranslation()
  const sheet = useAcceptTermsSheet(pageToast)
  const scrollView = useRef<ScrollViewInstance>(null)
  return (
    <ScrollView
      ref={scrollView}
      contentContainerStyle={{ paddingBottom: 100 }}
      // The message comes near the end, below what a small phone shows.
      onContentSizeChange={() => {
        if (sheet.termsError) scrollView.current?.scrollToEnd()
      }}
    >
      <Stack spacing="xl" paddingHorizontal="xxl">
        <Text>
          <Trans i18nKey="AcceptTermsSheet.paragraph1" components={{ Bold: <Text bold /> }} />
        </Text>
        <Stack spacing="md">
          {benefits.map(({ text, picture }) => (
            <View key={text} row centerV gap="lg">
              <Image
                source={{ uri: `${config.CDN_BASE_URL}images/${picture}.png` }}
                contentFit="contain"
                style={{ width: 70, height: 70 }}
              />
              <Text variant="caption" style={{ flex: 1 }}>
                {t(`AcceptTermsSheet.${text}`)}
              </Text>
            </View>
          ))}
        </Stack>
        <Stack spacing="lg">
          <Text bold>{t('AcceptTermsSheet.paragraph2')}</Text>
          <OptOut
            control={sheet.control}
            name="email"
            label={t('AcceptTermsSheet.emailCheckbox')}
            accessibilityLabel={t('MarketingConsent.a11y.email')}
          />
          <OptOut
            control={sheet.control}
            name="sms"
            label={t('AcceptTermsSheet.textCheckbox')}
            accessibilityLabel={t('MarketingConsent.a11y.text')}
          />
        </Stack>
        <TermsSwitch
          accepted={sheet.acceptedTerms}
          onChange={sheet.setAcceptedTerms}
          onLink={sheet.handleLink}
        />
        {sheet.termsError ? (
          <Alert
            theme="error"
            iconName="WarningFill"
            label={t('Validation.pleaseAcceptTermsAndConditions')}
          />
        ) : null}
        <Button label={t('Common.continue')} loading={sheet.isLoading} onPress={sheet.submitForm} />
        <View
          paddingTop="xl"
          borderColor={colours.neutral.smoke.value}
          gap="sm"
          style={{ borderTopWidth: 1 }}
        >
          <Text bold>{t('AcceptTermsSheet.paragraph3')}</Text>
          <Text variant="caption" testID="subscriptions-disclaimer">
            <Trans
              i18nKey="AcceptTermsSheet.paragraph4"
              components={{
                SubscriptionsLink: (
                  <TextLink
                    variant="caption"
                    testID="subscriptions-link"
                    onPress={sheet.navigateToSubscriptions}
                  />
                ),
                SignOutLink: (
                  <Text
                    variant="caption"
                    underline
                    accessibilityRole="button"
                    accessibilityLabel={t('AcceptTermsSheet.a11y.logOut')}
                    testID="sign-out-link"
                    onPress={sheet.handleSignOutPress}
                  />
                ),
              }}
            />
          </Text>
        </View>
      </Stack>
    </ScrollView>
  )
}
