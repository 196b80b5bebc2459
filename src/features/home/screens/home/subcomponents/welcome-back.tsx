import { colours, Text, View } from '@/components/design-system'

import { useWelcomeBack } from '../hooks/use-welcome-back'

const { brand, neutral } = colours

export function WelcomeBack() {
  const { t, welcomeBackSuffix, nameToDisplay } = useWelcomeBack()
  return (
    <View bgColor={brand.dark.value} paddingHorizontal="lg" paddingVertical="xxl">
      <Text
        type="brand"
        variant="heading_2"
        textAlign="center"
        numberOfLines={2}
        color={brand.base.value}
        accessibilityRole="header"
        testID="welcome-heading"
      >
        {t('Home.welcomeBack.greeting')}
        {welcomeBackSuffix}
        {nameToDisplay ? (
          <Text type="brand" variant="heading_2" color={neutral.white.value}>
            <Text type="brand" variant="heading_2" color={neutral.white.value} testID="home-customer-name">
              {nameToDisplay}
            </Text>
            .
          </Text>
        ) : null}
      </Text>
    </View>
  )
}
