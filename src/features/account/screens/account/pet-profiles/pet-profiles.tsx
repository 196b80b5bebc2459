/*
 * Lists the customer's pets between an introductory text and a button that opens the screen for
 * adding one. While the first load runs, placeholders stand in for all of it. The retry message
 * appears when loading failed and there are no pets to show; the add button stays there
 * regardless.
 */
import { Button, Skeleton, Text, View, type SkeletonBox } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { PetTile } from '@/features/my-pets/components/pet-tile/pet-tile'
import { useGetPetsQuery } from '@/features/my-pets/use-get-pets-query'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

const petProfilesSkeleton: SkeletonBox[] = [20, 80, 80, 80, 80].map((height) => ({
  width: '100%',
  height,
  marginTop: 12,
}))

/** The customer's pets, each to be edited, and the way to add one. */
export function PetProfiles() {
  const { t } = useTranslation()
  const open = useOpen()
  // The empty default lets the length test and the map below run before any data has come. No pets
  // and no error is a normal state: just the text and the add button are drawn.
  const { data: pets = [], isLoading, isError, refetch } = useGetPetsQuery()
  return (
    <View testID="pet-profiles-screen">
      <Skeleton
        isLoading={isLoading}
        layout={petProfilesSkeleton}
        containerStyle={{ backgroundColor: 'transparent' }}
      >
        <View gap="xl">
          <Text testID="customise-experience-pet-text">{t('PetProfiles.customiseYourOnlineExperience')}</Text>
          {isError && !pets.length ? <LoadingFailed onRetry={() => void refetch()} /> : null}
          {pets.map((pet) => (
            <PetTile key={pet.globalPetId} pet={pet} showEditButton />
          ))}
          <Button
            variant="outlined"
            label={t('PetProfiles.addAPetProfile')}
            iconName="PlusCircleFill"
            iconOnRight
            onPress={() => open('AddPetProfileScreen')}
            testID="add-pet-profile-button"
          />
        </View>
      </Skeleton>
    </View>
  )
}
