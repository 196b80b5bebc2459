import { expect, type Locator } from '@playwright/test'

/**
 * Presses a button and gives the window that the app opens for it. A slow machine may get to that after the browser has
 * forgotten the press, and would be refused; each look at the page counts as another press.
 */
export const openWindow = async (button: Locator) => {
  const page = button.page()
  let isOver = false
  const opened = page.waitForEvent('popup').finally(() => (isOver = true))
  await button.click()
  const look = async () => {
    await page.title()
    return isOver
  }
  await expect.poll(look, { timeout: 0 }).toBe(true)
  return opened
}
