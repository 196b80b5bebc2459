import type { PetType } from '@/api/contract/customers'

export const CAT_TYPE_ID = '7a565303-6d1f-483f-9819-2f4d90b69bdd'
export const DOG_TYPE_ID = '308d4792-6278-48b7-a0a5-0c2c277df500'

/** The kinds of pet that have a weight, a chip, treatments and health plans. */
export type CatOrDog = 'Cat' | 'Dog'

export const getPetType = (typeId: string | undefined): CatOrDog | 'Unknown' =>
  typeId === DOG_TYPE_ID ? 'Dog' : typeId === CAT_TYPE_ID ? 'Cat' : 'Unknown'

/** For drawings, of which there are two. */
export const getDogOrCatPetType = (typeId: string | undefined): CatOrDog =>
  getPetType(typeId) === 'Cat' ? 'Cat' : 'Dog'

export const isCatOrDogTypeId = (typeId: string | undefined) => getPetType(typeId) !== 'Unknown'

export const petTypeIdOf = (petType: CatOrDog) => (petType === 'Dog' ? DOG_TYPE_ID : CAT_TYPE_ID)

export const getPetBreedsForType = (typeId: string | undefined, petTypes: PetType[] = []) =>
  petTypes.find(({ globalPetTypeId }) => globalPetTypeId === typeId)?.breeds ?? []

/** Empty when the list doesn't have it. */
export const getBreedNameFromBreedId = (
  typeId: string | undefined,
  breedId: string | null | undefined,
  petTypes?: PetType[],
) => getPetBreedsForType(typeId, petTypes).find(({ id }) => id === breedId)?.name ?? ''
