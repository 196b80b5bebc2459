import { Pressable } from 'react-native'

import { colours, Icon, spacing, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { PETPLAN_REFERENCE, TOVENWICK_REFERENCE } from '@/platform/config/insurance-links'

export type InsuranceProvider = 'petplan' | 'tovenwick'

const insurers = [
  { id: 'petplan', logo: 'PetplanLogo', height: 32, reference: PETPLAN_REFERENCE },
  { id: 'tovenwick', logo: 'TovenwickOnlyLogo', height: 27, reference: TOVENWICK_REFERENCE },
] as const

type InsurerRadioTilesProps = {
  insuranceProvider: InsuranceProvider
  onInsurerChange: (insurer: InsuranceProvider) => void
}

const { white, snow } = colours.neutral

/** Asks which of the two insurers holds the policy. */
export function InsurerRadioTiles({ insuranceProvider, onInsurerChange }: InsurerRadioTilesProps) {
  const { t } = useTranslation()
  return (
    <View
      row
      padding="xs"
      borderRadius={8}
      bgColor={snow.value}
      role="radiogroup"
      accessibilityLabel={t('PetPlan.ContactUs.explanation')}
      gap="xs"
    >
      {insurers.map(({ id, logo, height, reference }) => {
        const isSelected = id === insuranceProvider
        return (
          <Pressable
            key={id}
            role="radio"
            aria-checked={isSelected}
            accessibilityLabel={`${id}, ${t('PetPlan.policyRefStartsWith')}${reference}`}
            onPress={() => onInsurerChange(id)}
            style={{
              flex: 1,
              alignItems: 'center',
              gap: spacing.md,
              padding: 16,
              borderRadius: 8,
              borderWidth: 1,
              borderColor: isSelected ? white.value : snow.value,
              backgroundColor: isSelected ? white.value : snow.value,
              boxShadow: isSelected ? '0 6px 12px rgba(0, 0, 0, .1)' : undefined,
            }}
          >
            <View height={32} center>
              <Icon name={logo} height={height} />
            </View>
            <Text variant="caption" textAlign="center">
              {t('PetPlan.policyRefStartsWith')}
              {reference}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}
