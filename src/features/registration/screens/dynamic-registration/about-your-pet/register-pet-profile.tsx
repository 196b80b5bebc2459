import { columnWidths, Skeleton, View } from '@/components/design-system'
import { PetForm } from '@/features/my-pets/components/pet-form/pet-form'
import { PetFormPage } from '@/features/my-pets/components/pet-form/pet-form-page'
import { useTranslation } from '@/i18n/use-translation'

import { petSummarySkeleton } from '../skeletons'
import type { StepProps } from '../types'
import { RegisterPetProfileSummary } from './register-pet-profile-summary'
import { useRegisterPetProfile } from './use-register-pet-profile'

/** The new member's pets: a form for the first, then all of them. */
export function RegisterPetProfile({ navigation, onStepSubmit, isCompletingRegistrationStep }: StepProps) {
  const { t } = useTranslation()
  const profile = useRegisterPetProfile(navigation)
  return (
    <PetFormPage
      // Each view begins at its top.
      key={profile.screenMode}
      verticalOffset={250}
      testID="register-pet-profile-scroll-view"
    >
      <View
        fullWidth
        maxWidth={columnWidths.form}
        padding="lg"
        paddingBottom="jumbo"
        style={{ alignSelf: 'center' }}
      >
        {profile.screenMode === 'add' ? (
          <PetForm
            title={t('AddPetProfile.title')}
            submitButtonLabel={t('Common.continue')}
            submitButtonOnPress={profile.onCreatePet}
            hideMicrochip
          />
        ) : (
          <Skeleton isLoading={profile.isLoading} layout={petSummarySkeleton}>
            <RegisterPetProfileSummary
              {...profile}
              onContinue={() => void onStepSubmit()}
              isCompleting={isCompletingRegistrationStep}
            />
          </Skeleton>
        )}
      </View>
    </PetFormPage>
  )
}
