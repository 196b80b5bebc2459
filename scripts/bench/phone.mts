import type { Browser, BrowserContextOptions, Page } from '@playwright/test'

import { seeTutorial } from '../../journeys/support/past-tutorial.ts'

export const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-GB',
  timezoneId: 'Europe/London',
}

/** A modest phone has about a quarter of a desk machine's speed. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return session
}

export async function pastSplash(page: Page) {
  const splash = page.getByTestId('splash')
  await splash.waitFor()
  await splash.waitFor({ state: 'detached' })
}

/** A page of the app in a sandbox session of its own, past the splash. */
export async function openShop(
  browser: Browser,
  address: string,
  path: string,
  state: Record<string, object> = {},
) {
  const context = await browser.newContext({ ...phone, baseURL: address })
  await context.request.get(`/sandbox/session/bench-${Date.now()}`)
  for (const [name, data] of Object.entries(state)) {
    const answer = await context.request.patch(`/sandbox/state/${name}`, { data })
    if (!answer.ok()) throw new Error(`The sandbox refused to change "${name}": ${answer.status()}`)
  }
  await seeTutorial(context)
  const page = await context.newPage()
  await page.goto(path)
  await pastSplash(page)
  return page
}
