/*
 * Takes in pets described without signing in, hands them back by id, and tells a signed-in
 * customer which of them match pets the account already has. The POST keeps the pet and answers
 * with nothing but its address in the location header. The GET and the duplicate check look it up
 * in that same record, so both depend on an earlier POST.
 */
import type { CustomerPet, NewTemporaryPet } from '../../src/api/contract/customers.ts'
import { notFound } from '../core/refusal.mts'
import { anyText, body, defineRouter, list, number, text } from '../core/router.mts'
import { defineState } from '../core/session.mts'
import { requireAccount } from '../customers/customers.mts'
import { asSent, createPet } from '../customers/pets.mts'

/** Pets that guests described for a health plan, by id. */
const temporaryPets = defineState('temporaryPets', () => ({}) as Record<string, CustomerPet>)

const details = {
  name: text,
  typeId: text,
  dateOfBirth: text,
  neutered: text,
  sex: text,
  temperamentId: text,
}
const weight = { dateWeightMeasured: text, weightInGrams: { ...number, minimum: 0 }, weightMeasuredBy: text }

export default defineRouter((app) => {
  app.post<{ Body: NewTemporaryPet }>(
    '/api/v1/pets/temporary',
    body({ ...details, ...weight }, { breedId: anyText }),
    (request, reply) => {
      // The weight comes after the spread, so the grams sent replace any weight that createPet
      // returns.
      const pet = { ...createPet(request.body), weight: { grams: request.body.weightInGrams } }
      temporaryPets(request)[pet.globalPetId] = pet
      return reply.code(201).header('location', `/api/v1/pets/temporary/${pet.globalPetId}`).send()
    },
  )
  app.get<{ Params: { id: string } }>('/api/v1/pets/temporary/:id', (request) => {
    const pet = temporaryPets(request)[request.params.id]
    if (!pet) throw notFound('The pet')
    return asSent(pet)
  })

  /** The same pet has the same name, kind and breed. */
  app.post<{ Body: { temporaryPetIds: string[] } }>(
    '/api/v1/customers/me/duplicate-pets',
    body({ temporaryPetIds: list(text) }),
    (request) => {
      const { pets } = requireAccount(request)
      // " Rex " and "rex" of one typeId and breedId give the same text. A missing breed counts as
      // equal to another missing one, but not to a known breed.
      const traits = ({ name, typeId, breedId }: CustomerPet) =>
        [name.trim().toLowerCase(), typeId, breedId ?? ''].join('\n')
      const matches = request.body.temporaryPetIds.flatMap((id) => {
        const guests = temporaryPets(request)[id]
        const own = guests && pets.find((pet) => traits(pet) === traits(guests))
        // An unknown id and a pet without a match both give an empty array, which flatMap drops,
        // so neither appears in the answer.
        return own ? [[id, own.globalPetId] as const] : []
      })
      return { matchingTemporaryPets: Object.fromEntries(matches) }
    },
  )
})
