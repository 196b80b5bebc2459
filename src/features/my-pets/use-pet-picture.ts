import type { CustomerPet } from '@/api/contract/customers'
import { useGetPetImageQuery } from '@/features/customer/pets-api'
import { photoAddress } from '@/features/customer/photo-address'

import { useGetPetTypesQuery } from '../customer/account-api'

/** A pet's photo, and the drawing of its kind for a pet without one. */
export const usePetPicture = ({ globalPetId, typeId }: CustomerPet) => {
  const { data: photo } = useGetPetImageQuery(globalPetId)
  const { data } = useGetPetTypesQuery()
  return {
    photo: photoAddress(photo),
    drawing: data?.petTypes.find(({ globalPetTypeId }) => globalPetTypeId === typeId)?.icon,
  }
}
