export type SignInClaims = {
  globalCustomerId?: string
  extension_GlobalCustomerId?: string
  /** The customer's names and other claims travel along. */
  [claim: string]: unknown
}

/** One signed-in person under one sign-in policy. The identifier holds the policy's lower-case name. */
export type SignInAccount = { identifier: string; claims: SignInClaims }

export type AuthResult = { accessToken: string; account: SignInAccount }

export type PublicClientConfig = {
  auth: {
    clientId: string
    bundleId?: string
    redirectUri?: string
    authority: string
    knownAuthorities: string[]
  }
  androidConfigOptions?: Record<string, unknown>
}

type WebViewOptions = { ios_webviewType?: number; ios_prefersEphemeralWebBrowserSession?: boolean }

export type InteractiveRequest = {
  scopes: string[]
  authority?: string
  promptType?: number
  webviewParameters?: WebViewOptions
  extraQueryParameters?: Record<string, string>
}

type SilentRequest = { scopes: string[]; forceRefresh?: boolean; account: SignInAccount }

/** Where the person signs in: a window of the browser, or the phone's sign-in sheet. */
export type SignInPage = {
  /** Gives the address that the page came back to, or null when the person closed it. */
  show: (state: string, redirectUri: string, makeUrl: () => Promise<string>) => Promise<string | null>
  close: () => void
}

/** The sign-in library. It keeps accounts and tokens across starts. */
export type PublicClient = {
  init: () => Promise<unknown>
  /**
   * Called while a press is being handled and before anything is awaited: a browser opens no window later.
   * Without such a page a browser shows none, and `acquireToken` fails. Whoever is signed in already hardly needs it,
   * unless `isNeeded`.
   */
  preparePage: (isNeeded?: boolean) => SignInPage
  acquireToken: (request: InteractiveRequest, page?: SignInPage) => Promise<AuthResult | undefined>
  acquireTokenSilent: (request: SilentRequest) => Promise<AuthResult | undefined>
  getAccounts: () => Promise<SignInAccount[]>
  signOut: (request: { account: SignInAccount }) => Promise<unknown>
}

/** The service said nothing about the customer's grant: no connection, or trouble of its own. */
export class SignInUnavailableError extends Error {
  override name = 'SignInUnavailableError'
}
