import type { Page } from '@playwright/test'

/** Shows a section of the account, by its id in the menu. */
export const showSection = async (page: Page, section: string) => {
  await page.getByTestId('account-menu').getByRole('button').first().click()
  await page.getByTestId(`menu-list-item-${section}`).click()
}
