import { expect, test } from './support/test'

test('the terms open at their place, and other pages in the browser', async ({ page, context }) => {
  await page.goto('/shop/product/121623')
  await page.getByRole('radio', { name: '2kg', exact: true }).click()
  await page.getByTestId('offer-terms-and-conditions-link').click()
  const sheet = page.getByRole('dialog', { name: 'Terms and Conditions' })
  const terms = sheet.frameLocator('[data-testid="legal-doc-webview"]')
  await expect(terms.getByRole('heading', { name: 'Promotions, vouchers and competitions' })).toBeInViewport()
  await terms.getByRole('link', { name: 'About us' }).click()
  await expect(terms.getByRole('heading', { name: 'About us' })).toBeInViewport()

  await terms.locator('main').evaluate((main) => {
    const link = document.createElement('a')
    link.href = '/web/help?next=.auth'
    link.textContent = 'Help'
    main.prepend(link)
  })
  const opened = context.waitForEvent('page')
  await terms.getByRole('link', { name: 'Help' }).click()
  expect((await opened).url()).toContain('/web/help')
  await expect(terms.getByRole('heading', { name: 'Terms and Conditions' })).toBeAttached()

  await terms.getByRole('link', { name: 'About us' }).press('Escape')
  await expect(sheet).toBeHidden()
  await expect(page).toHaveURL(/product\/121623/)
})
