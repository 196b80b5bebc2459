import { useGetPetTypesQuery } from './pet-types-api'
import { useGetPetsQuery } from './use-get-pets-query'

/** Whether the customer has pets, and a dog among them. */
export const useAddedPets = () => {
  const { data: pets = [] } = useGetPetsQuery()
  const { data: types } = useGetPetTypesQuery()
  const dog = types?.petTypes.find(({ name }) => name === 'Dog')?.globalPetTypeId
  return { hasPets: pets.length > 0, hasDog: pets.some(({ typeId }) => typeId === dog) }
}
