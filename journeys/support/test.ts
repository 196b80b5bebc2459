import { test as base } from '@playwright/test'

import { seeTutorial } from './past-tutorial'
import { Sandbox } from './sandbox'

export { expect } from '@playwright/test'

interface Fixtures {
  sandbox: Sandbox
  /** Shows the splash, which else is left out: it covers the app's first seconds. */
  splash: boolean
  /** Opens the tutorial, as for a newcomer; else the customer has seen it. */
  tutorial: boolean
  /** Errors of the app's code fail a journey, but for those that match. */
  expectedErrors: RegExp | undefined
}

let sessions = 0

export const test = base.extend<Fixtures>({
  splash: [false, { option: true }],
  tutorial: [false, { option: true }],
  expectedErrors: [undefined, { option: true }],

  sandbox: async ({ playwright, baseURL }, provide, { testId }) => {
    const session = `${testId}-${process.pid}-${sessions++}`
    const request = await playwright.request.newContext({
      baseURL,
      extraHTTPHeaders: { 'x-sandbox-session': session },
    })
    await request.get(`/sandbox/session/${session}`)
    await provide(new Sandbox(request))
    await request.dispose()
  },

  context: async ({ context, sandbox, splash, tutorial, expectedErrors }, provide) => {
    await context.addCookies(await sandbox.cookies())
    if (!tutorial) await seeTutorial(context)
    // What the page's policy forbids is left out without a word to the app.
    await context.addInitScript(() =>
      addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) =>
        reportError(new Error(`The policy's ${effectiveDirective} forbids ${blockedURI}`)),
      ),
    )
    if (!splash) {
      await context.addInitScript(() => {
        // In a window that is just being opened this would run within the app's call.
        if (location.href === 'about:blank') return
        const style = new CSSStyleSheet()
        style.replaceSync('[data-testid="splash"] { display: none !important }')
        document.adoptedStyleSheets.push(style)
      })
    }
    const slowdown = Number(process.env.SLOWDOWN ?? 1)
    if (slowdown > 1)
      context.on('page', async (page) => {
        // A window may close before it is slowed down.
        const devTools = await context.newCDPSession(page).catch(() => undefined)
        await devTools?.send('Emulation.setCPUThrottlingRate', { rate: slowdown }).catch(() => {})
      })
    const errors: string[] = []
    context.on('weberror', (event) => errors.push(event.error().stack ?? String(event.error())))
    // An error that the app's own boundary caught is only written to the console.
    context.on('console', (message) => {
      if (message.type() === 'error' && message.text().includes('\n    at ')) errors.push(message.text())
    })
    await provide(context)
    const unexpected = errors.filter((error) => !expectedErrors?.test(error))
    if (unexpected.length) throw new Error(`The app threw:\n${unexpected.join('\n\n')}`)
  },
})
