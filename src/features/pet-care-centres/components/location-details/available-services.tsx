import { Icon, Text, TextLink, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

export type AvailableServicesProps = { locationId: string; hasGroom: boolean; hasVets: boolean }

/** Leads to the salon and the vet practice of a centre. */
export function AvailableServices({ locationId, hasGroom, hasVets }: AvailableServicesProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const link = (label: string, screen: 'PetCareCentreGrooming' | 'PetCareCentreVets') => (
    <TextLink onPress={() => open(screen, { locationId })} style={{ paddingVertical: 10 }}>
      {label}
    </TextLink>
  )
  return (
    <View row gap="md">
      <Icon name="ShopOutline" width={20} height={20} style={{ marginTop: 2 }} />
      <View flexS>
        <Text bold>{t('LocationDetails.availableServices.header')}</Text>
        <View row gap="xxl">
          {hasGroom ? link(t('LocationDetails.availableServices.grooming'), 'PetCareCentreGrooming') : null}
          {hasVets ? link(t('LocationDetails.availableServices.vets'), 'PetCareCentreVets') : null}
        </View>
      </View>
    </View>
  )
}
