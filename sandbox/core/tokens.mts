import { createSign, generateKeyPairSync, randomBytes } from 'node:crypto'
import type { FastifyRequest } from 'fastify'

/** What a sign-in gave: who, by which policy and client, in which session. */
export interface Grant {
  session: string
  policy: string
  clientId: string
  nonce?: string
  customerId: string
}

interface AccessToken extends Grant {
  issuedAt: number
  until: number
}

const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 })
const accessTokens = new Map<string, AccessToken>()

export const signingKey = { ...publicKey.export({ format: 'jwk' }), kid: 'sandbox', use: 'sig', alg: 'RS256' }

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')

export function signToken(claims: object) {
  const text = `${encode({ alg: 'RS256', typ: 'JWT', kid: 'sandbox' })}.${encode(claims)}`
  return `${text}.${createSign('RSA-SHA256').update(text).sign(privateKey).toString('base64url')}`
}

export function issueAccessToken(grant: Grant, claims: object, seconds: number) {
  const now = Date.now()
  for (const [token, held] of accessTokens) if (held.until < now - 3_600_000) accessTokens.delete(token)
  const token = signToken({ ...claims, jti: randomBytes(8).toString('hex') })
  accessTokens.set(token, { ...grant, issuedAt: now, until: now + seconds * 1000 })
  return token
}

const bearer = (request: FastifyRequest) => /^Bearer (.+)$/i.exec(request.headers.authorization ?? '')?.[1]

/** The request's token, also when it has expired. */
export const tokenOf = (request: FastifyRequest) => accessTokens.get(bearer(request) ?? '')

export function expireAccessTokens(session: string) {
  for (const token of accessTokens.values()) if (token.session === session) token.until = 0
}
