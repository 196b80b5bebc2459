import type { FastifyReply } from 'fastify'

import type {
  CardPaymentRequest,
  PayPalCaptureBody,
  PayPalOrderBody,
  SavedCardPaymentBody,
} from '../../src/api/contract/checkout.ts'
import { challengeOverPage, challengePage, deviceDataPage, payPalPage } from '../checkout/approval-pages.mts'
import { checkOwner, requireCheckout } from '../checkout/checkouts.mts'
import { collectDeviceData, issueCollectionToken, requireDeviceData } from '../checkout/device-data.mts'
import { originOf, outsideOrigin } from '../checkout/outside-pages.mts'
import {
  decide,
  findByKey,
  ItemsUnavailable,
  payByCard,
  payments,
  requirePayable,
  startPayment,
} from '../checkout/payments.mts'
import { notFound, Refusal } from '../core/refusal.mts'
import { anyText, body, defineRouter, flag, number, text } from '../core/router.mts'
import { keepAddress } from '../customers/addresses.mts'
import { makeCard, saveCard } from '../customers/cards.mts'
import { requireAccount } from '../customers/customers.mts'

type Decision = { decision?: string; jwt?: string; token?: string; back?: string }
type Challenge = { metadata?: string; jwt?: string; returnUrl?: string }

const payment = { checkoutId: text, totalAmount: number, ddcData: { type: 'object' } }
const securityCode = { type: 'string', pattern: String.raw`^\d{3,4}$` }
const cardDetails = {
  type: 'object',
  required: ['cardNumber', 'expiryDate', 'nameOnCard', 'cvv'],
  properties: {
    cardNumber: { type: 'string', pattern: String.raw`^\d{12,19}$` },
    expiryDate: text,
    nameOnCard: text,
    cvv: securityCode,
  },
}

const checkAmount = (sent: number, amount: number) => {
  if (Math.abs(sent - amount) > 0.004)
    throw new Refusal(422, 'The price has changed', { errorCode: 'AmountMismatch' })
}

/** The one refusal whose body is a bare text. */
const orUnavailable = <T,>(reply: FastifyReply, pay: () => T) => {
  try {
    return pay()
  } catch (error) {
    if (!(error instanceof ItemsUnavailable)) throw error
    return reply.code(422).type('application/json').send(JSON.stringify('ItemsUnavailable'))
  }
}

const webAddress = (url = '') => {
  if (!/^https?:/.test(url) || !URL.canParse(url))
    throw new Refusal(400, 'There is no web address to go back to')
  return url
}

const addressWith = (url: string, key: string) => `${url}${url.includes('?') ? '&' : '?'}token=${key}`

export default defineRouter((app) => {
  app.get('/api/v1/worldpay/generate-ddc-token', (_request, reply) =>
    reply.type('text/plain').send(issueCollectionToken()),
  )

  app.post<{ Body: CardPaymentRequest }>(
    '/api/v1/payment/submit-payment',
    body({ ...payment, cardDetails }, { saveCardDetails: flag, signifydSessionId: anyText }),
    (request, reply) =>
      orUnavailable(reply, () => {
        const { checkoutId, totalAmount, ddcData, saveCardDetails } = request.body
        const { checkout, owner, amount } = requirePayable(request, checkoutId)
        requireDeviceData(ddcData)
        checkAmount(totalAmount, amount)
        const { billingAddress } = checkout
        if (!billingAddress) throw new Refusal(422, 'The billing address is missing')
        const card = makeCard({ ...request.body.cardDetails, billingAddressId: '' })
        const result = payByCard(request, checkout, amount, card)
        if (saveCardDetails && owner.password) {
          card.billingAddressId =
            checkout.billingAddressId ?? keepAddress(owner.customer.billingAddresses, billingAddress).id
          saveCard(owner.cards, card)
        }
        return result
      }),
  )
  app.post<{ Body: SavedCardPaymentBody }>(
    '/api/v1/payment/submit-saved-payment',
    body({ ...payment, cvv: securityCode, paymentMethodId: text }, { signifydSessionId: anyText }),
    (request, reply) =>
      orUnavailable(reply, () => {
        const { checkoutId, totalAmount, ddcData, paymentMethodId } = request.body
        const { cards } = requireAccount(request)
        const { checkout, amount } = requirePayable(request, checkoutId)
        requireDeviceData(ddcData)
        checkAmount(totalAmount, amount)
        const card = cards.find(({ cardId }) => cardId === paymentMethodId)
        if (!card) throw notFound('The card')
        if (card.isExpired) throw new Refusal(422, 'The card has expired', { errorCode: 'CardExpired' })
        return payByCard(request, checkout, amount, card)
      }),
  )
  app.get<{ Params: { id: string } }>('/api/v1/payments/:id/status', (request) => {
    const found = payments(request)[request.params.id]
    if (!found) throw notFound('The payment')
    // It outlives its checkout: a bank's question can be answered after the basket was ordered.
    if (found.customerId) checkOwner(request, found.customerId, 'The payment')
    return { status: found.status }
  })

  app.post<{ Body: PayPalOrderBody }>(
    '/api/v1/paypal/orders/create',
    body({ checkoutId: text, returnUrl: text, cancelUrl: text }, { signifydSessionId: anyText }),
    (request, reply) =>
      orUnavailable(reply, () => {
        const { checkoutId, returnUrl, cancelUrl } = request.body
        const { checkout, amount } = requirePayable(request, checkoutId)
        const { key } = startPayment(request, checkout, {
          amount,
          with: { method: 'PayPal' },
          status: 'Challenged',
          returnTo: { approved: webAddress(returnUrl), cancelled: webAddress(cancelUrl) },
        })
        return { approvalUrl: `${outsideOrigin(request)}/paypal/approve?token=${key}` }
      }),
  )
  app.post<{ Body: PayPalCaptureBody }>(
    '/api/v1/paypal/orders/capture-payment',
    body({ checkoutId: text }, { signifydSessionId: anyText }),
    (request, reply) => {
      const { checkout } = requireCheckout(request, request.body.checkoutId)
      const approved = Object.values(payments(request)).findLast(
        (found) => found.checkoutId === checkout.id && found.with.method === 'PayPal',
      )
      if (approved?.status !== 'Authorised')
        throw new Refusal(422, 'The payment isn’t approved', { errorCode: 'PaymentNotApproved' })
      checkout.payment = approved.with
      return reply.code(204).send()
    },
  )

  app.get<{ Querystring: { pan?: string; jwt?: string } }>('/3ds/cardinal/mobile', ({ query }, reply) =>
    reply.type('text/html').send(deviceDataPage(collectDeviceData(query.jwt, query.pan))),
  )
  // The app encodes the values, then the whole address once more.
  app.get<{ Querystring: Challenge }>('/3ds/verify', (request, reply) => {
    const { metadata, jwt = '', returnUrl = '' } = request.query
    if (!metadata) throw new Refusal(400, 'The metadata is missing')
    const { payment: found } = findByKey(decodeURIComponent(jwt))
    const back = decodeURIComponent(returnUrl) || `${originOf(request)}/3ds/`
    const page = new URLSearchParams({ jwt: found.key, back })
    return reply.redirect(`${outsideOrigin(request)}/bank/verify?${page}`)
  })
  app.get<{ Querystring: Decision }>('/bank/verify', ({ query }, reply) =>
    reply.type('text/html').send(challengePage(findByKey(query.jwt).payment, query.back ?? '')),
  )
  app.post<{ Body: Decision }>('/bank/verify', ({ body: sent }, reply) => {
    decide(sent.jwt, sent.decision === 'approve')
    return reply.redirect(webAddress(sent.back), 303)
  })
  app.get('/3ds/', (_request, reply) => reply.type('text/html').send(challengeOverPage()))

  app.get<{ Querystring: { token?: string } }>('/paypal/approve', ({ query }, reply) =>
    reply
      .type('text/html')
      // As the real one does, it refuses to be shown within another page.
      .header('x-frame-options', 'DENY')
      .send(payPalPage(findByKey(query.token).payment)),
  )
  app.post<{ Body: Decision }>('/paypal/approve', ({ body: { token = '', decision } }, reply) => {
    const { payment: found } = findByKey(token)
    if (!found.returnTo) throw notFound('The payment')
    const isApproved = decision === 'approve'
    decide(token, isApproved)
    const { approved, cancelled } = found.returnTo
    return reply.redirect(addressWith(isApproved ? approved : cancelled, found.id), 303)
  })
})
