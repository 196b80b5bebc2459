import type { ReactNode } from 'react'

import { colours, Icon, Stack, Text, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

const { brand, subscription, neutral } = colours
const numbers = [1, 2, 3, 4] as const

type BenefitsProps = {
  title: ReactNode
  keyPrefix: 'OrderConfirmation.HealthPlanUsps.usps.' | 'Common.tidewellUsps.benefit'
  colour: string
  testID?: string
}

const Benefits = ({ title, keyPrefix, colour, testID }: BenefitsProps) => (
  <Stack
    spacing="md"
    padding="xl"
    borderRadius={16}
    borderWidth={1}
    borderColor={colour}
    bgColor={neutral.white.value}
    testID={testID}
  >
    <Text bold>{title}</Text>
    {numbers.map((number) => (
      <View key={number} row gap="md">
        <Icon name="TickFill" width={16} height={16} color={colour} style={{ marginTop: 2 }} />
        <Text variant="caption" style={{ flex: 1 }}>
          <Trans i18nKey={`${keyPrefix}${number}`} components={{ Bold: <Text variant="caption" bold /> }} />
        </Text>
      </View>
    ))}
  </Stack>
)

export function HealthPlanUsps() {
  const { t } = useTranslation()
  return (
    <Benefits
      title={t('OrderConfirmation.HealthPlanUsps.title')}
      keyPrefix="OrderConfirmation.HealthPlanUsps.usps."
      colour={brand.base.value}
    />
  )
}

export const TidewellUsps = () => (
  <Benefits
    title={
      <Trans
        i18nKey="Common.tidewellUsps.title"
        components={{ Purple: <Text bold color={subscription.base.value} /> }}
      />
    }
    keyPrefix="Common.tidewellUsps.benefit"
    colour={subscription.base.value}
    testID="tidewell-usps"
  />
)
