import { useFormContext } from 'react-hook-form'

import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { Stack } from '@/components/design-system'
import { ScanMyVip } from '@/components/scan-my-vip/scan-my-vip'
import { useTranslation } from '@/i18n/use-translation'
import { asVipNumber } from '@/validation/vip-number'

import type { SignupFormValues } from './use-signup-form'

export function VipCardInput() {
  const { t } = useTranslation()
  const { control, setValue } = useFormContext<SignupFormValues>()
  return (
    <Stack spacing="sm">
      <ControlledInput
        required
        control={control}
        fieldName="vipNumber"
        label={t('Registration.AboutYou.VipCard.inputLabel')}
        keyboardType="phone-pad"
        returnKeyType="done"
        updateValue={asVipNumber}
        testID="register-option-vip-number-input"
      />
      <ScanMyVip onVipScanned={(number) => setValue('vipNumber', number, { shouldValidate: true })} />
    </Stack>
  )
}
