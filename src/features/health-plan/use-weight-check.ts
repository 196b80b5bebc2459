import { petAgeText } from '@/features/my-pets/pet-age'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { getDogOrCatPetType } from '@/features/my-pets/pet-types'
import { useOpen } from '@/navigation/open'
import type { HealthPlanProduct } from '@/navigation/routes'

import { productOf, suitsWeight } from './route-params'

/** Tells whether the treatment is right for the pet's weight; if it isn't, says so on a screen of its own. */
export const useWeightCheck = (product: HealthPlanProduct & { selectedVariantId?: string }) => {
  const open = useOpen()
  return (pet: PetFormValues) => {
    const weight = Number(pet.weight)
    if (suitsWeight(product, weight)) return true
    open('PetWeightConflict', {
      ...productOf(product),
      selectedVariantId: product.selectedVariantId,
      name: pet.name ?? '',
      breed: pet.breed?.name ?? '',
      petType: getDogOrCatPetType(pet.typeId),
      age: petAgeText(pet),
      weight,
    })
    return false
  }
}
