import { useOwnPets } from '@/features/health-plan/use-own-pets'
import { savedPetValues } from '@/features/my-pets/pet-form-values'
import { useGetPetTypesQuery } from '@/features/my-pets/pet-types-api'

import type { StagedPet } from './use-create-health-plan'

/** The pet of that id, as the form has it. */
export const useExistingPet = (globalPetId: string | undefined) => {
  const { pets, isLoading } = useOwnPets()
  const types = useGetPetTypesQuery()
  const known = globalPetId ? pets?.find((pet) => pet.globalPetId === globalPetId) : undefined
  const pet: StagedPet | undefined = known && {
    ...savedPetValues(known, types.data?.petTypes),
    globalPetId,
  }
  return { pet, isLoading: Boolean(globalPetId) && (isLoading || types.isLoading) }
}
