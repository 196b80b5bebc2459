import type { ReactNode } from 'react'

import { RadioButton, Stack, Text, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

import type { RegistrationOption } from '../types'
import { VipCardInput } from './vip-card-input'

type RegistrationOptionsProps = {
  selected: RegistrationOption
  onSelect: (option: RegistrationOption) => void
}

const options = [
  { option: 'Join', name: 'joinTodayOption', caption: 'joinTodayOption' },
  { option: 'AlreadyHasCard', name: 'alreadyHaveCardOption', caption: 'alreadyHaveCardOptionDisplay' },
  {
    option: 'AlreadyHasAccount',
    name: 'alreadyHaveOnlineOption',
    caption: 'alreadyHaveOnlineOptionDisplay',
  },
] as const

/** How somebody comes to the club: new, with a card, or with an account. */
export function RegistrationOptions({ selected, onSelect }: RegistrationOptionsProps) {
  const { t } = useTranslation()
  const beneath: Partial<Record<RegistrationOption, ReactNode>> = {
    AlreadyHasCard: selected === 'AlreadyHasCard' ? <VipCardInput /> : null,
    AlreadyHasAccount: (
      <Text variant="legal" light style={{ marginLeft: 36 }}>
        {t('Registration.RegistrationOptions.alreadyHaveOnlineOptionExtra')}
      </Text>
    ),
  }
  return (
    <View accessibilityRole="radiogroup">
      <Stack spacing="lg">
        {options.map(({ option, name, caption }) => (
          <Stack key={option} spacing="sm">
            <View row centerV gap="md">
              <RadioButton
                hideLabel
                value={t(`Registration.RegistrationOptions.${name}`)}
                selected={selected === option}
                onChange={() => onSelect(option)}
              />
              <Text
                variant="caption"
                aria-hidden
                importantForAccessibility="no"
                onPress={() => onSelect(option)}
                style={{ flex: 1, paddingVertical: 8 }}
              >
                <Trans
                  i18nKey={`Registration.RegistrationOptions.${caption}`}
                  components={{ BoldText: <Text variant="caption" bold /> }}
                />
              </Text>
            </View>
            {beneath[option]}
          </Stack>
        ))}
      </Stack>
    </View>
  )
}
