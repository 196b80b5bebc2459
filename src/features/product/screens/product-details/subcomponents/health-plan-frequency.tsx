import { colours, Stack, Text, TextLink, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

import { Benefits } from './benefits'

const benefits = [1, 2, 3, 4] as const
const steps = [1, 2, 3] as const

/** How often a plan comes, what it is good for and how it works. */
export function HealthPlanFrequency({ frequencyTitle }: { frequencyTitle: string }) {
  const { t } = useTranslation()
  return (
    <Stack
      spacing="lg"
      padding="lg"
      borderWidth={1}
      borderRadius={4}
      borderColor={colours.neutral.smoke.value}
      bgColor={colours.neutral.white.value}
    >
      <View>
        <Text medium>{t('HealthPlan.PurchaseFrequency.title')}</Text>
        <Text type="brand" variant="subheading">
          {frequencyTitle}
        </Text>
      </View>
      <Benefits
        texts={benefits.map((number) => t(`Common.healthPlanUsps.benefit${number}`))}
        tickColour={colours.neutral.charcoal.value}
      />
      <TextLink variant="caption" onPress={() => openSheet('health-plan-info-sheet')}>
        {t('Common.findOutMore')}
      </TextLink>
      <Stack spacing="xs" padding="lg" borderRadius={8} bgColor={colours.health.base.value}>
        <Text type="brand" variant="subheading">
          {t('HealthPlan.PurchaseFrequency.howItWorksTitle')}
        </Text>
        <Text variant="caption" medium>
          {t('HealthPlan.PurchaseFrequency.justFollowTheseSteps')}
        </Text>
        {steps.map((step) => (
          <Text key={step} variant="caption">
            <Trans
              i18nKey={`HealthPlan.PurchaseFrequency.Steps.${step}`}
              components={{ Bold: <Text variant="caption" bold /> }}
            />
          </Text>
        ))}
      </Stack>
    </Stack>
  )
}
