/*
 * A fixed list of charities, each an id and a display name, exported as plain data that its
 * importers share, so a change to the array reaches all of them.
 */
import type { Charity } from '../../src/api/contract/customers.ts'

export const charities: Charity[] = [
  { id: 'second-chance-kennels', name: 'Second Chance Kennels' },
  { id: 'whiskers-and-wishes', name: 'Whiskers and Wishes Cat Rescue' },
  { id: 'valleys-animal-haven', name: 'Valleys Animal Haven' },
  { id: 'hedgerow-hospital', name: 'Hedgerow Wildlife Hospital' },
  { id: 'paws-for-company', name: 'Paws for Company Therapy Pets' },
  { id: 'little-burrow', name: 'The Little Burrow Rabbit Sanctuary' },
  { id: 'harbour-hounds', name: 'Harbour Hounds Rehoming' },
  { id: 'silver-muzzles', name: 'Silver Muzzles Senior Dog Care' },
]
