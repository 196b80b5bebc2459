import { expect, test } from './support/test'

const blanks: [page: string, document: string, blank: object, shown: string][] = [
  ['/shop/brands', 'static/SiteNavigationAllBrands', { items: { 0: { brands: null } } }, 'Barkwell'],
  [
    '/shop/category/dog/Dog',
    'cms/BannerCarousel',
    { bannerCarouselBlocks: { 0: { bannerCarouselItems: null } } },
    'Dog food',
  ],
  [
    '/support/pets',
    'cms/SupportPetsPage',
    { accordionContainerBlocks: { pets: { accordions: { 0: { items: null } } } } },
    'Live chat',
  ],
  [
    '/support',
    'static/SiteNavigationSupportHereToHelp',
    { items: { 0: { items: { 0: { image: null } } } } },
    'Social media',
  ],
]

for (const [path, document, merge, shown] of blanks)
  test(`${path} is there though its editors left something blank`, async ({ page, sandbox }) => {
    await sandbox.answer({ path: `/api/v1/content/${document}`, merge })
    await page.goto(path)
    await expect(page.getByText(shown).filter({ visible: true }).first()).toBeVisible()
  })
