import { expect, type APIRequestContext, type Locator, type Page } from '@playwright/test'

import type { AnswerPlan } from '../../sandbox/core/answers.mts'
import type { ReceivedRequest } from '../../sandbox/core/requests.mts'

/** The retailer as one journey meets it: nothing done here is seen by another. sandbox/README.md explains each control. */
export class Sandbox {
  readonly #request: APIRequestContext

  constructor(request: APIRequestContext) {
    this.#request = request
  }

  async #send(method: string, path: string, data?: unknown) {
    const answer = await this.#request.fetch(`/sandbox/${path}`, { method, data })
    if (!answer.ok()) throw new Error(`${method} /sandbox/${path}: ${answer.status()} ${await answer.text()}`)
    return answer
  }

  async #read<T>(path: string) {
    return (await (await this.#send('GET', path)).json()) as T
  }

  /** They carry the journey's session; given to a browser, it is the same customer. */
  async cookies() {
    return (await this.#request.storageState()).cookies
  }

  /** Changes the next answer of a path: `sandbox.answer({ path: '/api/v1/basket/*', status: 500 })`. */
  async answer(plan: AnswerPlan) {
    await this.#send('POST', 'answers', plan)
  }

  /** Lets go the answers planned with `hold`. */
  async release() {
    await this.#send('POST', 'answers/release')
  }

  /** Back to ordinary answers. */
  async answerAsUsual() {
    await this.#send('DELETE', 'answers')
  }

  /** What the app has asked for, oldest first; with a text, only what has it in "GET /path?query". */
  async requests(containing = '') {
    const received = await this.#read<ReceivedRequest[]>('requests')
    return received.filter(({ method, path }) => `${method} ${path}`.includes(containing))
  }

  /** The telemetry that has arrived. It is sent in bundles, so wait for it with `expect.poll`. */
  telemetry() {
    return this.#read<unknown[]>('telemetry')
  }

  /** Forgets the requests and telemetry received so far. */
  async forget() {
    await this.#send('DELETE', 'requests')
    await this.#send('DELETE', 'telemetry')
  }

  state<T>(name: string) {
    return this.#read<T>(`state/${name}`)
  }

  /** Merges a change into a piece of the retailer's state, best before the app reads it. */
  async change(name: string, patch: object) {
    await this.#send('PATCH', `state/${name}`, patch)
  }

  /** Ends the access tokens now; with `refresh`, also what renews them. */
  async expireTokens(options: { refresh?: boolean; life?: number } = {}) {
    await this.#send('POST', 'tokens/expire', options)
  }

  /**
   * Presses "Sign in" and goes on as a demo customer in the window that opens; waits until that is done. A button
   * that is given is waited for where the page is; else the sign-in page is opened, unless it shows already.
   */
  async signIn(page: Page, firstName = 'Hannah', given?: Locator) {
    const button = given ?? page.getByTestId('login-sign-in-cta')
    if (!given && !(await button.isVisible())) await page.goto('/account/sign-in')
    const opened = page.waitForEvent('popup')
    await button.click()
    const popup = await opened
    const closed = popup.waitForEvent('close')
    await popup.getByRole('button', { name: firstName }).click()
    await closed
    await expect(button).toBeHidden()
  }
}
