import type { CustomerPet, EncodedImage, PetType } from '@/api/contract/customers'
import { photoAddress } from '@/features/my-pets/photo-address'
import { config } from '@/platform/config'

const longestName = 12

export const truncatePetName = (name: string) => (name.length > longestName ? `${name.slice(0, 9)}...` : name)

/** Nothing while the kind of the pet isn't known. */
const drawingOf = ({ typeId }: CustomerPet, petTypes: PetType[] = []) => {
  const type = petTypes.find(({ globalPetTypeId }) => globalPetTypeId === typeId)?.name
  return type
    ? `${config.CDN_BASE_URL}images/${type.trim().toLowerCase().replaceAll(' ', '-')}-green.png`
    : ''
}

/** A pet as the carousel shows it: with its photo, or else the drawing of its kind. */
export const petInCarousel = (pet: CustomerPet, photo?: EncodedImage | null, petTypes?: PetType[]) => {
  const address = photoAddress(photo)
  return {
    title: truncatePetName(pet.name),
    image: address ?? drawingOf(pet, petTypes),
    isDefaultImage: !address,
  }
}
