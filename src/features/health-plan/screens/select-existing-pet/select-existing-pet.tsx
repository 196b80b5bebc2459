import { ScrollView } from 'react-native'

import { Alert, Button, colours, Skeleton, Stack, Text, type SkeletonBox } from '@/components/design-system'
import { ErrorMessage } from '@/components/error-message/error-message'
import { Advice, PlanColumn } from '@/features/health-plan/components/plan-section'
import { useTranslation } from '@/i18n/use-translation'
import type { RootStackParams } from '@/navigation/routes'

import { PetOption } from './pet-option'
import { useSelectExistingPet } from './use-select-existing-pet'

const petProfilesSkeleton: SkeletonBox[] = [20, 80, 80, 80].map((height) => ({
  width: '100%',
  height,
  marginTop: 12,
}))

/** Asks which of the pets a health plan is for. */
export function SelectExistingPet({ route }: { route: { params: RootStackParams['SelectExistingPet'] } }) {
  const { t, under } = useTranslation()
  const choice = useSelectExistingPet(route.params)
  const say = under('SelectExistingPet')
  return (
    <ScrollView
      contentContainerStyle={{ flexGrow: 1 }}
      style={{ backgroundColor: colours.neutral.white.value }}
    >
      <PlanColumn grows>
        <Stack spacing="xl" paddingTop="xxl">
          <Stack spacing="sm">
            <Text type="brand" variant="heading_3" accessibilityRole="header">
              {say('title')}
            </Text>
            <Text variant="caption">{say('description')}</Text>
          </Stack>
          <Skeleton isLoading={choice.isLoading} layout={petProfilesSkeleton}>
            <Stack spacing="lg" role="radiogroup" accessibilityLabel={say('title')}>
              {choice.pets.map((pet) => (
                <PetOption
                  key={pet.globalPetId}
                  pet={pet}
                  plan={choice.planOf(pet.globalPetId)}
                  isSelected={pet.globalPetId === choice.selectedPet?.globalPetId}
                  onSelect={choice.select}
                />
              ))}
            </Stack>
          </Skeleton>
          {choice.hasFailed ? (
            <ErrorMessage
              description={t('Common.somethingWentWrong')}
              button={{ label: t('Common.errorMessage.tryAgain'), onPress: choice.reload }}
            />
          ) : null}
          <Button variant="outlined" label={say('addPetButton')} onPress={choice.addPet} />
        </Stack>
      </PlanColumn>
      <Advice title={say('AvatarSection.title')} caption={say('AvatarSection.description')}>
        {choice.error ? <Alert theme="error" iconName="WarningFill" label={choice.error} /> : null}
        <Button label={t('Common.continue')} loading={choice.isChecking} onPress={choice.submit} />
      </Advice>
    </ScrollView>
  )
}
