import { Button, colours, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

const steps = ['1', '2', '3'] as const

export function HowItWorks({ onGetStarted }: { onGetStarted: () => void }) {
  const { t } = useTranslation()
  return (
    <Band centred colour={colours.flavours.beige.value} testID="how-it-works">
      <Heading textAlign="center">{t('HealthPlan.HowItWorks.header')}</Heading>
      {steps.map((number) => (
        <View key={number} center gap="xxs">
          <Heading variant="heading_3" color={colours.brand.hover.value}>
            {t('HealthPlan.HowItWorks.step', { number })}
          </Heading>
          <Text variant="subheading" bold textAlign="center">
            {t(`HealthPlan.HowItWorks.step${number}.title`)}
          </Text>
          <Text textAlign="center">{t(`HealthPlan.HowItWorks.step${number}.body`)}</Text>
        </View>
      ))}
      <Button
        label={t('HealthPlan.HowItWorks.buttonLabel')}
        size="small"
        fullWidth={false}
        onPress={onGetStarted}
      />
    </Band>
  )
}
