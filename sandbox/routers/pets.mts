import type { FastifyRequest } from 'fastify'

import type { CustomerPet, NewPet } from '../../src/api/contract/customers.ts'
import { notFound, Refusal } from '../core/refusal.mts'
import { anyText, body, defineRouter, flag, number, text } from '../core/router.mts'
import type { Account } from '../customers/accounts.mts'
import { requireAccount, requireGuest } from '../customers/customers.mts'
import { checkPetType, petTypes } from '../customers/pet-types.mts'
import { asSent, checkBirth, createPet } from '../customers/pets.mts'
import { suitsPlan } from '../customers/plans.mts'

interface ById {
  Params: { id: string }
}
type FindAccount = (request: FastifyRequest) => Account

function findPet(account: Account, id: string): CustomerPet {
  const pet = account.pets.find(({ globalPetId }) => globalPetId === id)
  if (!pet) throw notFound('The pet')
  return pet
}

export default defineRouter((app) => {
  app.get('/api/v1/pets/pet-types', (request) => {
    const cdn = `${request.protocol}://${request.host}/cdn/`
    return { petTypes: petTypes.map((type) => ({ ...type, icon: cdn + type.icon, image: cdn + type.image })) }
  })

  // A guest who is registering has the same pet operations as a customer.
  const areas: [string, FindAccount][] = [
    ['customers/me', requireAccount],
    ['registrations', requireGuest],
  ]
  for (const [area, find] of areas) {
    app.get(`/api/v1/${area}/pets`, (request) => ({
      pets: find(request).pets.map(asSent),
    }))
    app.post<{ Body: NewPet }>(
      `/api/v1/${area}/pets`,
      body(
        { name: text, typeId: text, dateOfBirth: text, neutered: text, sex: text, temperamentId: text },
        { breedId: anyText },
      ),
      (request, reply) => {
        const pet = createPet(request.body)
        find(request).pets.push(pet)
        return reply.code(201).header('location', `/api/v1/${area}/pets/${pet.globalPetId}`).send()
      },
    )
    app.patch<ById & { Body: { rescuedOrRehomed: boolean } }>(
      `/api/v1/${area}/pets/:id/rescued-or-rehomed`,
      body({ rescuedOrRehomed: flag }),
      (request, reply) => {
        findPet(find(request), request.params.id).rescuedOrRehomed = request.body.rescuedOrRehomed
        return reply.code(204).send()
      },
    )
    app.patch<ById & { Body: { grams: number; dateMeasured: string } }>(
      `/api/v1/${area}/pets/:id/weight`,
      body({ grams: { ...number, exclusiveMinimum: 0 }, dateMeasured: text, measuredBy: text }),
      (request, reply) => {
        if (!(Date.parse(request.body.dateMeasured) <= Date.now()))
          throw new Refusal(400, 'dateMeasured must be a moment in the past')
        const pet = findPet(find(request), request.params.id)
        const { grams } = request.body
        if (!suitsPlan(request, pet.globalPetId, grams))
          throw new Refusal(422, 'The pet’s plan doesn’t suit this weight', { errorCode: 'PlanNotSuitable' })
        pet.weight = { grams }
        return reply.code(204).send()
      },
    )
  }

  app.patch<ById & { Body: Partial<CustomerPet> }>(
    '/api/v1/customers/me/pets/:id',
    body({}, { name: text, typeId: text, dateOfBirth: text, breedId: anyText, microchip: anyText }),
    (request, reply) => {
      const pet = findPet(requireAccount(request), request.params.id)
      const { name, typeId = pet.typeId, dateOfBirth = pet.dateOfBirth, breedId, microchip } = request.body
      checkPetType(typeId, breedId)
      checkBirth(dateOfBirth)
      Object.assign(pet, { name: name ?? pet.name, typeId, dateOfBirth })
      if (breedId !== undefined) pet.breedId = breedId
      if (microchip !== undefined) pet.microchip = microchip || undefined
      return reply.code(204).send()
    },
  )
  app.delete<ById>('/api/v1/customers/me/pets/:id', (request, reply) => {
    const account = requireAccount(request)
    const pet = findPet(account, request.params.id)
    account.pets.splice(account.pets.indexOf(pet), 1)
    delete account.petImages[pet.globalPetId]
    return reply.code(204).send()
  })
  app.patch<ById & { Body: { microchip: string } }>(
    '/api/v1/customers/me/pets/:id/microchip',
    body({ microchip: { type: 'string', pattern: '^9[0-9A-Za-z]{0,14}$' } }),
    (request, reply) => {
      findPet(requireAccount(request), request.params.id).microchip = request.body.microchip
      return reply.code(204).send()
    },
  )
  app.delete<ById>('/api/v1/customers/pets/:id/microchip', (request, reply) => {
    delete findPet(requireAccount(request), request.params.id).microchip
    return reply.code(204).send()
  })
  const imageAreas: [string, FindAccount][] = [
    ['customers', requireAccount],
    ['registrations', requireGuest],
  ]
  for (const [area, find] of imageAreas) {
    const path = `/api/v1/${area}/pets/:id/image`
    app.get<ById>(path, (request) => {
      const image = find(request).petImages[request.params.id]
      if (!image) throw notFound('The picture')
      return image
    })
    app.post<ById & { Body: { file?: unknown } | null }>(path, async (request, reply) => {
      const account = find(request)
      const pet = findPet(account, request.params.id)
      const file = request.body?.file
      if (!(file instanceof File) || !file.type.startsWith('image/'))
        throw new Refusal(400, 'The form needs a picture named "file"')
      const content = Buffer.from(await file.arrayBuffer()).toString('base64')
      account.petImages[pet.globalPetId] = { content, name: file.name }
      return reply.code(204).send()
    })
  }
  app.delete<ById>('/api/v1/customers/pets/:id/image', (request, reply) => {
    const account = requireAccount(request)
    delete account.petImages[findPet(account, request.params.id).globalPetId]
    return reply.code(204).send()
  })
})
