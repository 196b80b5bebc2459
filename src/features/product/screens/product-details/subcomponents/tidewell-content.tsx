import { colours, Stack, Text } from '@/components/design-system'
import { FrequencySelector } from '@/components/frequency-selector/frequency-selector'
import { generateFrequencyData } from '@/components/frequency-selector/generate-frequency-data'
import { useAuth } from '@/features/customer/use-auth'
import { selectIsGuest } from '@/features/customer/who-is-here'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'

import { Benefits } from './benefits'
import { ExistingCustomer } from './existing-customer'
import { FindOutMore } from './find-out-more'

type TidewellContentProps = {
  frequencies?: number[] | null | undefined
  frequencyType?: string | null | undefined
  frequency: number
  pickerError: string
  onFrequencyPickerChange: (value: unknown) => void
}

const benefits = [1, 2, 3, 4] as const

export function TidewellContent({
  frequencies,
  frequencyType,
  frequency,
  pickerError,
  onFrequencyPickerChange,
}: TidewellContentProps) {
  const { t } = useTranslation()
  const { signIn } = useAuth()
  const isGuest = useAppSelector(selectIsGuest)
  return (
    <Stack spacing="md" testID="tidewell-content">
      <Text variant="caption">{t('ProductDetails.purchaseFrequency.deliveryFrequency')}</Text>
      <FrequencySelector
        testID="product-details-frequency-picker"
        placeholder={t('Basket.frequencyPickerDefault')}
        items={generateFrequencyData({ frequencies, frequencyType })}
        frequency={frequency}
        onFrequencyPickerChange={onFrequencyPickerChange}
        pickerError={pickerError}
      />
      <Benefits
        testID="tidewell-benefits-container"
        texts={benefits.map((number) => t(`Common.tidewellUsps.benefit${number}`))}
        tickColour={colours.subscription.base.value}
      />
      <FindOutMore />
      {isGuest ? <ExistingCustomer onPress={() => void signIn()} /> : null}
    </Stack>
  )
}
