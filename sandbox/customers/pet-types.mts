/*
 * Offers the pet types with their breeds and checks the ids that requests send. One table is the
 * source: petTypes is built from it once on import, with breed ids and picture paths made from the
 * names. checkPetType searches that finished list, while petTypeId and breedId let other code get
 * an id from a name.
 */
import type { PetType } from '../../src/api/contract/customers.ts'
import type { WithLists } from '../../src/api/contract/with-lists.ts'
import { Refusal } from '../core/refusal.mts'

/**
 * The keys are display names and feed the slugs, so renaming a type changes its breed ids and
 * picture paths, while its own id stays.
 */
const breeds: Record<string, { id: string; breeds: string[] }> = {
  Dog: {
    id: '308d4792-6278-48b7-a0a5-0c2c277df500',
    breeds: [
      'Beagle',
      'Bichon Frise',
      'Border Collie',
      'Border Terrier',
      'Boxer',
      'Cavalier King Charles Spaniel',
      'Chihuahua',
      'Cockapoo',
      'Cocker Spaniel',
      'Cross / Mixed breed',
      'Dachshund',
      'Dalmatian',
      'English Springer Spaniel',
      'French Bulldog',
      'German Shepherd',
      'Golden Retriever',
      'Greyhound',
      'Jack Russell Terrier',
      'Labradoodle',
      'Labrador Retriever',
      'Lurcher',
      'Miniature Schnauzer',
      'Pomeranian',
      'Pug',
      'Shih Tzu',
      'Staffordshire Bull Terrier',
      'Vizsla',
      'Welsh Springer Spaniel',
      'West Highland White Terrier',
      'Whippet',
      'Yorkshire Terrier',
    ],
  },
  Cat: {
    id: '7a565303-6d1f-483f-9819-2f4d90b69bdd',
    breeds: [
      'Bengal',
      'Birman',
      'British Shorthair',
      'Burmese',
      'Cross / Mixed breed',
      'Domestic Longhair',
      'Domestic Shorthair',
      'Maine Coon',
      'Norwegian Forest Cat',
      'Persian',
      'Ragdoll',
      'Russian Blue',
      'Siamese',
      'Sphynx',
    ],
  },
  'Small Animal': {
    id: 'b9f0c0b8-52d3-4c89-8a13-3c1f0f9d6a11',
    breeds: ['Chinchilla', 'Degu', 'Ferret', 'Gerbil', 'Guinea Pig', 'Hamster', 'Mouse', 'Rabbit', 'Rat'],
  },
  Bird: {
    id: 'd3f6b6aa-6c39-4c3b-9a55-1f2f6f0f5c22',
    breeds: ['Budgerigar', 'Canary', 'Cockatiel', 'Finch', 'Lovebird', 'Parrot'],
  },
  Fish: {
    id: 'e84be1a3-0c47-4f0e-8d0f-7f8f2d1a4b33',
    breeds: ['Coldwater', 'Marine', 'Pond', 'Tropical'],
  },
  Reptile: {
    id: 'f17c9d5e-2d6a-4a0c-b7d5-90b1c8e65d44',
    breeds: ['Bearded Dragon', 'Corn Snake', 'Crested Gecko', 'Leopard Gecko', 'Royal Python', 'Tortoise'],
  },
  Horse: { id: '0a6f3b7c-8f2e-4b1d-a7c8-4be2f7a9de55', breeds: [] },
}

/**
 * A run of anything but the letters a to z becomes one hyphen: Cross / Mixed breed turns into
 * cross-mixed-breed.
 */
const slug = (name: string) => name.toLowerCase().replaceAll(/[^a-z]+/g, '-')

/** Without pictures' host, which depends on the request. */
export const petTypes: WithLists<PetType>[] = Object.entries(breeds).map(([name, type]) => ({
  globalPetTypeId: type.id,
  name,
  icon: `images/pet-types/${slug(name)}.png`,
  image: `images/pet-types/${slug(name)}.png`,
  breeds: type.breeds.map((breed) => ({ id: `${slug(name)}-${slug(breed)}`, name: breed })),
}))

/**
 * An unknown name gives an empty string rather than an error.
 */
export const petTypeId = (name: string) => breeds[name]?.id ?? ''
/**
 * Has to build the id the same way as petTypes does: Dog and Border Collie give dog-border-collie.
 * It doesn't look whether the breed is listed.
 */
export const breedId = (type: string, breed: string) => `${slug(type)}-${slug(breed)}`

export function checkPetType(typeId: string, breed?: string | null) {
  const type = petTypes.find(({ globalPetTypeId }) => globalPetTypeId === typeId)
  if (!type) throw new Refusal(400, 'typeId names no pet type')
  // The breed may be left out. Ids begin with the type's slug, so cat-cross-mixed-breed is refused
  // for a dog. Horse lists no breeds, so one sent with it is refused.
  if (breed && !type.breeds.some(({ id }) => id === breed))
    throw new Refusal(400, `breedId names no breed of ${type.name}`)
}
