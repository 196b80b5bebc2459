/*
 * Finds pet-care centres by id, around a given place, or near the customer's home. Both searches
 * first turn their input into a position and then share answer, which applies filters and radius.
 * A place nobody knows gives an empty list, while a position that isn't numeric is refused.
 */
import type { PetCareCentreSearchResponse } from '../../src/api/contract/pet-care-centres.ts'
import { findPostcode, findTown, type Position } from '../catalogue/places.mts'
import { centres, centresNear, findCentre } from '../catalogue/stores.mts'
import { notFound, Refusal } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { findCustomer } from '../customers/customers.mts'

type Query = Partial<
  Record<'postcode' | 'city' | 'latitude' | 'longitude' | 'retail' | 'vets' | 'groom' | 'radiusMiles', string>
>

const usualRadius = 50

/**
 * Keeps three cases apart: a missing filter stays undefined, true is true, and every other text is
 * false.
 */
const flag = (text: string | undefined) => (text === undefined ? undefined : text === 'true')

/**
 * The lookahead gives back a digit if the second half needs it: M1 1AA and M11AA both give M1,
 * while M11 alone gives M11. Text of another shape gives undefined.
 */
const district = (postcode: string) =>
  /^[A-Z]{1,2}\d[A-Z\d]?(?=\s*(\d[A-Z]{2})?$)/i.exec(postcode.trim())?.[0].toUpperCase()

/** A centre's own district is known better than the area around it. */
const nearPostcode = (postcode: string) =>
  centres.find(({ address }) => district(address.postcode) === district(postcode))?.geolocation ??
  findPostcode(postcode)

/** A town is known by its own name or by that of a centre in it. */
const positionOf = ({ postcode, city, latitude, longitude }: Query): Position | undefined => {
  // Coordinates win over a postcode, and a postcode over a city. The values are still text here,
  // so a latitude of 0 counts as given.
  if (latitude && longitude) return { latitude: Number(latitude), longitude: Number(longitude) }
  if (postcode) return nearPostcode(postcode)
  const town = city?.trim().toLowerCase() ?? ''
  return (
    findTown(town) ??
    centres.find(({ name, address }) => [name, address.city].some((own) => own.toLowerCase() === town))
      ?.geolocation
  )
}

const answer = (from: Position | undefined, query: Query): PetCareCentreSearchResponse => {
  const { retail, vets, groom, radiusMiles = usualRadius } = query
  // One sum tests both numbers, as NaN or infinity in either makes it non-finite.
  if (from && !Number.isFinite(from.latitude + from.longitude))
    throw new Refusal(400, 'The position is no number')
  const wanted = { retail: flag(retail), vets: flag(vets), groom: flag(groom) }
  return { petCareCentres: from ? centresNear(from, wanted, Number(radiusMiles)) : [] }
}

export default defineRouter((app) => {
  app.get<{ Querystring: { id?: string } }>('/api/v1/pet-care-centres/query', (request) => {
    const centre = findCentre(request.query.id ?? '')
    if (!centre) throw notFound('The pet-care centre')
    return centre
  })
  app.get<{ Querystring: Query }>('/api/v1/pet-care-centres/search', ({ query }) => {
    if (!query.postcode && !query.city && !(query.latitude && query.longitude))
      throw new Refusal(400, 'A postcode, a city or a position is needed')
    return answer(positionOf(query), query)
  })
  // During a registration the server knows where the customer lives.
  app.get<{ Querystring: Query }>('/api/v1/registrations/pet-care-centres/closest', (request) => {
    const addresses = findCustomer(request)?.deliveryAddresses ?? []
    const home = addresses.find(({ isPrimary }) => isPrimary) ?? addresses[0]
    // The query is spread last, so a radiusMiles from the caller replaces 500. Without a customer
    // or an address the search starts from M1 1AA.
    return answer(nearPostcode(home?.postcode ?? 'M1 1AA'), { radiusMiles: '500', ...request.query })
  })
})
