import { Alert, Icon, Text, TextLink, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

import { useTermConditionsBanner } from '../hooks/use-term-conditions-banner'

/** Tells once that the terms have changed. */
export function TermsConditionsBanner() {
  const { t } = useTranslation()
  const { showBanner, saveToLocalStorage, openLegalDocWebView } = useTermConditionsBanner()
  if (!showBanner) return null
  return (
    <Alert theme="warning" iconName="InfoOutline">
      <View flex marginHorizontal="md">
        <Text variant="caption">
          <Trans
            i18nKey="Home.updatedTerms"
            components={{
              Link: (
                <TextLink
                  variant="caption"
                  bold
                  onPress={openLegalDocWebView}
                  testID="home-banner-terms-link"
                />
              ),
            }}
          />
        </Text>
      </View>
      <Icon
        name="CrossOutline"
        width={16}
        height={16}
        hitSlop={14}
        onPress={saveToLocalStorage}
        accessibilityRole="button"
        accessibilityLabel={t('Home.dismissTerms')}
        testID="home-banner-terms-dismiss"
      />
    </Alert>
  )
}
