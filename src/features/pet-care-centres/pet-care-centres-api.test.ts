import { store } from '@/app/store'

import { petCareCentresApi, type PetCareCentreSearchParams } from './pet-care-centres-api'

const asked: string[] = []
let status = 200
beforeEach(() => {
  asked.length = 0
  status = 200
  globalThis.fetch = jest.fn(async (request: Request) => {
    asked.push(request.url.slice(request.url.indexOf('v1/')))
    return Response.json({ petCareCentres: [] }, { status })
  }) as unknown as typeof fetch
})

const search = (params: PetCareCentreSearchParams) =>
  store.dispatch(petCareCentresApi.endpoints.searchPetCareCentres.initiate(params, { forceRefetch: true }))

test('a search names one place, and only what it knows', async () => {
  const { data } = await search({ postcode: 'sk9 3rn', retail: true, vets: false })
  expect(data).toEqual({ petCareCentres: [] })
  expect(asked).toEqual(['v1/pet-care-centres/search?postcode=SK9+3RN&retail=true&vets=false'])

  const position = { latitude: '53.1', longitude: '-2.1' }
  for (const fault of [{ postcode: '' }, { postcode: 'SK9 3RN', ...position }, { city: 'York', ...position }])
    expect((await search(fault)).error).toMatchObject({ status: 'CUSTOM_ERROR' })
  expect(asked).toHaveLength(1)

  status = 202
  expect((await search({ city: 'York' })).isError).toBe(true)
})

test('while a customer signs up, the server knows the place', async () => {
  await search({ isSigningUp: true, postcode: 'SK9 3RN', radiusMiles: 500 })
  expect(asked).toEqual(['v1/registrations/pet-care-centres/closest?radiusMiles=500'])
})
