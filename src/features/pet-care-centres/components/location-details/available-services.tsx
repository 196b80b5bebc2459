import { Icon, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

export type AvailableServicesProps = { locationId: string; hasGroom: boolean; hasVets: boolean }

/** Leads to the salon and the vet practice of a centre. */
export function AvailableServices({ locationId, hasGroom, hasVets }: AvailableServicesProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const link = (label: string, screen: 'PetCareCentreGrooming' | 'PetCareCentreVets') => (
    <Text
      underline
      accessibilityRole="link"
      onPress={() => open(screen, { locationId })}
      style={{ paddingVertical: 10 }}
    >
      {label}
    </Text>
  )
  return (
    <View row style={{ gap: 12 }}>
      <Icon name="ShopOutline" width={20} height={20} style={{ marginTop: 2 }} />
      <View flexS>
        <Text bold>{t('LocationDetails.availableServices.header')}</Text>
        <View row style={{ gap: 24 }}>
          {hasGroom ? link(t('LocationDetails.availableServices.grooming'), 'PetCareCentreGrooming') : null}
          {hasVets ? link(t('LocationDetails.availableServices.vets'), 'PetCareCentreVets') : null}
        </View>
      </View>
    </View>
  )
}
