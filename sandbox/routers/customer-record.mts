import type { PersonalDetailsBody } from '../../src/api/contract/checkout.ts'
import type { MarketingConsent } from '../../src/api/contract/customers.ts'
import type { EcommCustomerRequest } from '../../src/api/contract/registration.ts'
import { Refusal } from '../core/refusal.mts'
import { body, defineRouter, oneOf, text } from '../core/router.mts'
import { barcode } from '../customers/barcode.mts'
import { charities } from '../customers/charities.mts'
import { isKnownCard, joinClub } from '../customers/club.mts'
import {
  accountByEmail,
  addAccount,
  findAccount,
  requireAccount,
  requireGuest,
} from '../customers/customers.mts'

const consent = oneOf('Given', 'Refused')
const consents = body({}, { email: consent, sms: consent, phone: consent, mail: consent, digital: consent })

/** Wallet passes are signed by the phone makers' services; the browser only hands the text on. */
const walletPass = (vipNumber: string) => ({
  pass: Buffer.from(`sandbox-pass:${vipNumber}`).toString('base64'),
})

export default defineRouter((app) => {
  app.get('/api/v1/customers/me', (request) => {
    const { customer, pets } = requireGuest(request)
    return { ...customer, pets: pets.map(({ name }) => ({ name })) }
  })
  app.post<{ Body: { email: string } }>('/api/v1/customers', body({ email: text }), (request, reply) => {
    const { customer } = addAccount(request, request.body.email)
    return reply.code(201).header('location', `/api/v1/customers/${customer.globalCustomerId}`).send()
  })
  app.post<{ Body: EcommCustomerRequest }>(
    '/api/v1/customers/create-ecomm-customer',
    body({
      email: text,
      password: text,
      firstName: text,
      lastName: text,
      phoneNumber: text,
      address: { type: 'object' },
    }),
    (request, reply) => {
      const { email, password, firstName, lastName, phoneNumber, address, vipNumber } = request.body
      if (accountByEmail(request, email))
        throw new Refusal(409, 'There is an account with this e-mail address')
      if (vipNumber && !isKnownCard(vipNumber)) throw new Refusal(404, 'No club card has this number')
      const account = addAccount(request, email)
      account.password = password
      const phones = [{ number: phoneNumber, isPrimary: true }]
      Object.assign(account.customer, { firstName, lastName, vipNumber, phones })
      const home = { ...address, firstName, lastName, phoneNumber, id: crypto.randomUUID(), isPrimary: true }
      account.customer.deliveryAddresses.push(home)
      const location = `/api/v1/customers/${account.customer.globalCustomerId}`
      return reply.code(201).header('location', location).send()
    },
  )
  app.put<{ Body: PersonalDetailsBody }>(
    '/api/v1/customers/me/personal-details',
    body({ firstName: text, lastName: text, phoneNumber: text }),
    (request, reply) => {
      const { customer } = requireAccount(request)
      const { phoneNumber, ...names } = request.body
      Object.assign(customer, names, { phones: [{ number: phoneNumber, isPrimary: true }] })
      return reply.code(204).send()
    },
  )
  app.patch('/api/v1/customers/me/last-logged-in', (request, reply) => {
    requireAccount(request).lastLoggedIn = new Date().toISOString()
    return reply.code(204).send()
  })
  app.post('/api/v1/customers/me/request-account-deletion', (request, reply) => {
    requireAccount(request)
    return reply.code(201).send()
  })
  app.get('/api/v1/customers/me/basket/latest', (request, reply) =>
    reply.type('text/plain').send(requireAccount(request).latestBasketId ?? ''),
  )

  // The same preferences of a signed-in customer, and of a guest who is registering.
  const preferences = {
    'customers/me': requireAccount,
    registrations: requireGuest,
  }
  for (const [area, find] of Object.entries(preferences)) {
    app.put<{ Body: { petCareCentreId: string } }>(
      `/api/v1/${area}/preferred-pet-care-centre`,
      body({ petCareCentreId: text }),
      (request, reply) => {
        find(request).customer.preferredPetCareCentreId = request.body.petCareCentreId
        return reply.code(204).send()
      },
    )
    app.patch<{ Body: MarketingConsent }>(
      `/api/v1/${area}/marketing-consents`,
      consents,
      (request, reply) => {
        Object.assign(find(request).customer.marketingConsent, request.body)
        return reply.code(204).send()
      },
    )
    app.patch<{ Body: { charityId: string } }>(
      `/api/v1/${area}/${area === 'registrations' ? 'charities' : 'charity'}`,
      body({ charityId: text }),
      (request, reply) => {
        if (!charities.some(({ id }) => id === request.body.charityId))
          throw new Refusal(400, 'charityId names no charity')
        find(request).customer.charityId = request.body.charityId
        return reply.code(204).send()
      },
    )
  }
  const charityList = { charities, charityDonationTotal: 8_412_650 }
  app.get('/api/v1/loyalty/charities/me', (request) => requireAccount(request) && charityList)
  app.get('/api/v1/registrations/charities', () => charityList)
  app.get('/api/v1/registrations/details', (request) => requireGuest(request).customer)

  app.patch<{ Body: { vipNumber: string; lastName: string; postcode: string } }>(
    '/api/v1/customers/me/vip-account',
    body({ vipNumber: text, lastName: text, postcode: text }),
    (request, reply) => {
      const { customer } = requireAccount(request)
      const { vipNumber, lastName } = request.body
      const isTheirs = lastName.trim().toLowerCase() === customer.lastName?.toLowerCase()
      if (!isKnownCard(vipNumber) || !isTheirs) throw new Refusal(404, 'No club card matches these details')
      Object.assign(customer, { vipNumber, registeredServices: { isVip: true } })
      return reply.code(204).send()
    },
  )
  app.post('/api/v1/customers/me/register-for-vip', (request, reply) => {
    joinClub(requireAccount(request))
    return reply.code(200).send()
  })
  app.get<{ Querystring: { width?: string; height?: string } }>(
    '/api/v1/customers/me/vip-account/barcode',
    (request) => {
      const { width, height } = request.query
      const size = (value: string | undefined, usual: number) => Math.min(Number(value) || usual, 2000)
      const number = requireAccount(request).customer.vipNumber
      return { content: number ? barcode(number, size(width, 400), size(height, 300)) : '' }
    },
  )
  for (const path of ['apple/apple-wallet', 'google/google-wallet'])
    app.get<{ Params: { vipNumber: string } }>(`/api/v1/${path}/:vipNumber`, (request) => {
      if (findAccount(request)?.customer.vipNumber !== request.params.vipNumber)
        throw new Refusal(404, 'The club card was not found')
      return walletPass(request.params.vipNumber)
    })
})
