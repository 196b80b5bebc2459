import { Platform } from 'react-native'

import { createPublicClient } from '@/platform/sign-in'
import type {
  AuthResult,
  InteractiveRequest,
  PublicClient,
  SignInAccount,
  SignInPage,
} from '@/platform/sign-in/types'

import type { B2cConfig } from './b2c-config'

type SilentTokenRequest = { scopes: string[]; forceRefresh?: boolean }

const required = <T>(value: T | undefined, otherwise: string): T => {
  if (value === undefined) throw new Error(otherwise)
  return value
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : '')

/** Signs customers in with one Azure AD B2C configuration. Every failure reaches the caller. */
export class B2CClient {
  static readonly B2C_ACCOUNT_NOT_IN_CACHE = '-50002'
  static readonly B2C_PASSWORD_CHANGE = 'AADB2C90118'
  static readonly B2C_EXPIRED_GRANT = 'AADB2C90080'

  /** The customer was asked to sign in anew, in the middle of something else, and has yet to. */
  isAsking = false

  private readonly policyUrls: B2cConfig['auth']['policies']
  private readonly library: PublicClient

  constructor({ auth: { policies, ...auth }, ...options }: B2cConfig, makeLibrary = createPublicClient) {
    this.policyUrls = policies
    const knownAuthorities = Object.values(policies)
    this.library = makeLibrary({
      ...options,
      auth: { ...auth, authority: policies.signInSignUp, knownAuthorities },
    })
  }

  async init() {
    await this.library.init()
    return this
  }

  /** Await nothing between the customer's press and this call. */
  async signIn(request: InteractiveRequest): Promise<AuthResult> {
    const page = this.library.preparePage()
    try {
      return await this.signInOn(request, page)
    } finally {
      page.close()
    }
  }

  async changePassword(request: InteractiveRequest): Promise<AuthResult> {
    const authority = required(this.policyUrls.passwordChange, 'Could not change password: no policy found')
    const promptType = Platform.OS === 'android' ? 3 : 4
    const page = this.library.preparePage(true)
    try {
      return required(
        await this.library.acquireToken({ ...request, authority, promptType }, page),
        'Could not change password: result was undefined',
      )
    } finally {
      page.close()
    }
  }

  acquireTokenSilent(request: SilentTokenRequest): Promise<AuthResult> {
    return this.renew(request)
  }

  async isSignedIn() {
    return Boolean(await this.getSignedInAccount())
  }

  async signOut(options: object = {}) {
    const accounts = await this.library.getAccounts()
    await Promise.all(accounts.map((account) => this.library.signOut({ ...options, account })))
    return true
  }

  async resetPassword(request: InteractiveRequest, page?: SignInPage): Promise<AuthResult> {
    const { webviewParameters, ...rest } = request
    const authority = required(this.policyUrls.passwordReset, 'B2CClient missing password reset policy')
    // iOS refuses a new sign-in sheet while the former one is still sliding away.
    if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, 1000))
    await this.library.acquireToken(
      {
        ...rest,
        authority,
        webviewParameters: { ...webviewParameters, ios_prefersEphemeralWebBrowserSession: true },
      },
      page,
    )
    return this.signInOn(request, page)
  }

  async getAccountForPolicy(policyUrl: string): Promise<SignInAccount | undefined> {
    const accounts = await this.library.getAccounts()
    const policy = policyUrl.slice(policyUrl.lastIndexOf('/') + 1).toLowerCase()
    return accounts.find(({ identifier }) => identifier.includes(policy))
  }

  /** Somebody who came by changing a password has no account of the sign-in policy. */
  private async getSignedInAccount() {
    return (
      (await this.getAccountForPolicy(this.policyUrls.signInSignUp)) ?? (await this.library.getAccounts())[0]
    )
  }

  private async signInOn(request: InteractiveRequest, page?: SignInPage): Promise<AuthResult> {
    if (await this.isSignedIn())
      return this.renew({ scopes: request.scopes, forceRefresh: true }, page, request)
    try {
      const result = await this.library.acquireToken(
        { ...request, webviewParameters: { ios_webviewType: 0 } },
        page,
      )
      return required(result, 'Could not sign in: Result was undefined.')
    } catch (error) {
      const wantsNewPassword = messageOf(error).includes(B2CClient.B2C_PASSWORD_CHANGE)
      if (wantsNewPassword && this.policyUrls.passwordReset) return this.resetPassword(request, page)
      throw error
    }
  }

  /** Should the grant have ended, the customer signs in again, on the given page where there is one. */
  private async renew(
    request: SilentTokenRequest,
    page?: SignInPage,
    signInRequest: InteractiveRequest = request,
  ): Promise<AuthResult> {
    const account = required(
      await this.getSignedInAccount(),
      'Could not find existing account for sign in sign up policy',
    )
    try {
      const result = await this.library.acquireTokenSilent({ ...request, account })
      return required(result, 'Could not acquire token silently: Result was undefined.')
    } catch (error) {
      const message = messageOf(error)
      const hasEnded = [B2CClient.B2C_EXPIRED_GRANT, B2CClient.B2C_ACCOUNT_NOT_IN_CACHE].some((code) =>
        message.includes(code),
      )
      if (!hasEnded) throw error
      await this.library.signOut({ ...request, account })
      this.isAsking = true
      return await this.signInOn(signInRequest, page).finally(() => {
        this.isAsking = false
      })
    }
  }
}
