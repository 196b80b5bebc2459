/*
 * Sets up the shared pet form for a new pet, without the microchip and with the weight accepted,
 * and hands the submitted values to useAddPetProfile.
 */
import { PetFormScreen } from '@/features/my-pets/components/pet-form/pet-form-screen'
import { useTranslation } from '@/i18n/use-translation'

import { useAddPetProfile } from './use-add-pet-profile'

export function AddPetProfile() {
  const { t } = useTranslation()
  const { onSubmit } = useAddPetProfile()
  return (
    <PetFormScreen
      title={t('AddPetProfile.title')}
      submitButtonLabel={t('AddPetProfile.completePetProfile')}
      submitButtonOnPress={onSubmit}
      hideMicrochip
      acceptsPetWeight
    />
  )
}
