import type { CustomerPet, EncodedImage } from '@/api/contract/customers'
import { useGetPetImageQuery } from '@/features/customer/pets-api'

import { useGetPetTypesQuery } from '../customer/account-api'

/** The file's ending tells what kind of picture it is. */
export const photoAddress = ({ name, content }: EncodedImage) =>
  content ? `data:image/${name?.split('.').at(-1) ?? 'png'};base64,${content}` : undefined

/** A pet's photo, and the drawing of its kind for a pet without one. */
export const usePetPicture = ({ globalPetId, typeId }: CustomerPet) => {
  const { data: photo } = useGetPetImageQuery(globalPetId)
  const { data } = useGetPetTypesQuery()
  return {
    photo: photo ? photoAddress(photo) : undefined,
    drawing: data?.petTypes.find(({ globalPetTypeId }) => globalPetTypeId === typeId)?.icon,
  }
}
