/*
 * Builds new pets from what is sent and works out their age. createPet refuses an unknown type, a
 * breed of another type or a bad birth date before it builds anything, and leaves displayAge
 * empty; asSent fills that in on a copy at each sending, so the age follows the calendar.
 */
import { randomUUID } from 'node:crypto'

import type { CustomerPet, NewPet } from '../../src/api/contract/customers.ts'
import { Refusal } from '../core/refusal.mts'
import { checkPetType } from './pet-types.mts'

const count = (amount: number, unit: string) => `${amount} ${unit}${amount === 1 ? '' : 's'} old`

function ageOf(dateOfBirth: string) {
  const born = new Date(dateOfBirth)
  const now = new Date()
  // Calendar months, less one below if this month's day isn't reached yet: born on 20 March 2024,
  // on 10 May 2025 that is 14 - 1 = 13 months, so 1 year old.
  const wholeMonths = (now.getFullYear() - born.getFullYear()) * 12 + now.getMonth() - born.getMonth()
  const months = Math.max(0, wholeMonths - (now.getDate() < born.getDate() ? 1 : 0))
  return months < 12 ? count(months, 'month') : count(Math.floor(months / 12), 'year')
}

/** A pet as it is sent: its age is as of today. */
export const asSent = (pet: CustomerPet): CustomerPet => ({ ...pet, displayAge: ageOf(pet.dateOfBirth) })

export function checkBirth(dateOfBirth: string) {
  const born = Date.parse(dateOfBirth)
  if (Number.isNaN(born)) throw new Refusal(400, 'dateOfBirth must be an ISO date-time')
  if (born > Date.now()) throw new Refusal(400, 'dateOfBirth must not be in the future')
}

export function createPet({ name, typeId, breedId, dateOfBirth }: NewPet): CustomerPet {
  checkPetType(typeId, breedId)
  checkBirth(dateOfBirth)
  return {
    globalPetId: randomUUID(),
    name,
    typeId,
    breedId,
    dateOfBirth,
    displayAge: '',
    rescuedOrRehomed: false,
  }
}
