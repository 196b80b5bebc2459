import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'

import { notFound, unauthorised } from '../core/refusal.mts'
import { defineState } from '../core/session.mts'
import { tokenOf } from '../core/tokens.mts'
import { emptyAccount, seedAccounts, type Account } from './accounts.mts'

/** Everybody known to this session, by customer id. */
export const accounts = defineState('accounts', seedAccounts)

/** The signed-in customer's account; a missing or expired token is refused with 401. */
export function requireAccount(request: FastifyRequest): Account {
  const token = tokenOf(request)
  const account = token && token.until > Date.now() ? accounts(request)[token.customerId] : undefined
  if (!account) throw unauthorised()
  return account
}

/** The signed-in customer, else the guest whom the request names, else undefined. */
export function findAccount(request: FastifyRequest): Account | undefined {
  if (request.headers.authorization) return requireAccount(request)
  const guest = request.headers['x-qdx-globalcustomerid']
  return typeof guest === 'string' ? accounts(request)[guest] : undefined
}

/** The guest whom the request names; an unknown one is refused with 404. */
export function requireGuest(request: FastifyRequest): Account {
  const account = findAccount(request)
  if (!account) throw notFound('The customer')
  return account
}

export const requireCustomer = (request: FastifyRequest) => requireAccount(request).customer
export const findCustomer = (request: FastifyRequest) => findAccount(request)?.customer

export const accountByEmail = (request: FastifyRequest, email: string) =>
  Object.values(accounts(request)).find(
    ({ password, customer }) =>
      password && customer.email.emailAddress.toLowerCase() === email.trim().toLowerCase(),
  )

export function addAccount(request: FastifyRequest, emailAddress: string): Account {
  const account = emptyAccount(randomUUID(), emailAddress)
  accounts(request)[account.customer.globalCustomerId] = account
  return account
}
