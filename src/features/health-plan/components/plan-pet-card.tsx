import { PetProfileCard, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type PlanPetCardProps = {
  name: string
  petType: 'Cat' | 'Dog'
  breed: string
  age: string
  /** Kilograms. */
  weight: string
  /** Open, with no way to close it. */
  isFixed?: boolean
}

/** The pet that a plan is for. */
export function PlanPetCard({ name, petType, isFixed = false, breed, age, weight }: PlanPetCardProps) {
  const { t } = useTranslation()
  const rows = { breed, age, weight: weight && `${weight}kg` }
  return (
    <PetProfileCard name={name} petType={petType} allowExpansion={!isFixed} initialExpanded={isFixed}>
      <Stack spacing="sm" paddingHorizontal="lg" paddingBottom="lg">
        {Object.entries(rows).map(([label, value]) => (
          <View key={label} row gap="sm">
            <Text>{t(`CreateHealthPlan.PetCard.${label}`)}</Text>
            <Text bold style={{ flexShrink: 1 }}>
              {value}
            </Text>
          </View>
        ))}
      </Stack>
    </PetProfileCard>
  )
}
