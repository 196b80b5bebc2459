import type { CustomerPet } from '@/api/contract/customers'
import { Skeleton, Text, type SkeletonBox } from '@/components/design-system'
import { PetFormScreen } from '@/features/my-pets/components/pet-form/pet-form-screen'
import { useTranslation } from '@/i18n/use-translation'

import { useEditPetProfile } from './use-edit-pet-profile'
import { useRemovePet } from './use-remove-pet'

const editPetProfileSkeleton: SkeletonBox[] = [{ width: '100%', height: '100%' }]

export function EditPetProfile({ route }: { route: { params: { pet: CustomerPet } } }) {
  const { t } = useTranslation()
  const { pet } = route.params
  const { isLoading, defaultValues, defaultPetImage, onRemoveDefaultImagePress, onSubmit } =
    useEditPetProfile(pet)
  const { handleRemovePress } = useRemovePet(pet)
  return (
    // The form reads what it begins with once.
    <Skeleton isLoading={isLoading} layout={editPetProfileSkeleton} containerStyle={{ flex: 1 }}>
      <PetFormScreen
        testID="edit-pet-screen"
        title={t('EditPetProfile.title')}
        submitButtonLabel={t('EditPetProfile.updatePetProfile')}
        submitButtonOnPress={onSubmit}
        acceptsPetWeight
        defaultValues={defaultValues}
        defaultPetImage={defaultPetImage}
        onRemoveDefaultImagePress={onRemoveDefaultImagePress}
        footer={
          <Text
            variant="caption"
            bold
            underline
            textAlign="center"
            accessibilityRole="button"
            onPress={() => void handleRemovePress()}
          >
            {t('EditPetProfile.removePetProfile')}
          </Text>
        }
      />
    </Skeleton>
  )
}
