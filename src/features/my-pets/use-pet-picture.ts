import type { CustomerPet } from '@/api/contract/customers'

import { useGetPetTypesQuery } from './pet-types-api'
import { useGetPetImageQuery } from './pets-api'
import { photoAddress } from './photo-address'

/** A pet's photo, and the drawing of its kind for a pet without one. */
export const usePetPicture = ({ globalPetId, typeId }: CustomerPet) => {
  const { data: photo } = useGetPetImageQuery(globalPetId)
  const { data } = useGetPetTypesQuery()
  return {
    photo: photoAddress(photo),
    drawing: data?.petTypes.find(({ globalPetTypeId }) => globalPetTypeId === typeId)?.icon,
  }
}
