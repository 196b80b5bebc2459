import { analytics, AnalyticsHandler, type AnalyticsSink } from './analytics'

beforeEach(() => {
  globalThis.analyticsRecords = []
})

test.each([
  ['HomeScreen', 'homepage', 'homepage'],
  ['home-delivery-check-availability-sheet', 'home-delivery-check-availability-modal', 'homepage'],
  ['settings', 'myaccount-settings', 'my account'],
  ['SettingsScreen', 'settings', 'settings'],
  ['registration-header-modal', 'registration-header-modal', undefined],
  ['Faq', 'faq', undefined],
  ['ProductDetails', 'product', 'pdp'],
])('%s is viewed as %s in the group %s', (screenName, name, group) => {
  analytics.logScreenView({ screenName })
  expect(globalThis.analyticsRecords).toEqual([
    {
      name: 'screen_view',
      params: { screen_name: name, screen_class: name, route: 'standard', content_group: group },
    },
  ])
})

test.each(['Category', 'CheckoutProcessScreen', 'Tidewell', 'StoreFinder', 'toString', '', undefined])(
  '%s is not recorded',
  (screenName) => {
    analytics.logScreenView({ screenName })
    expect(globalThis.analyticsRecords).toEqual([])
  },
)

test('a purchase is recorded unchanged, and every sink hears it in turn', () => {
  const purchase = { transaction_id: '1', value: 12.5, currency: 'GBP', items: [] }
  analytics.logPurchase(purchase)
  expect(globalThis.analyticsRecords).toEqual([{ name: 'purchase', params: purchase }])

  const heard: string[] = []
  const sink = (name: string) =>
    ({ logPurchase: () => heard.push(name) }) as Partial<AnalyticsSink> as AnalyticsSink
  new AnalyticsHandler([sink('first'), sink('second')]).logPurchase(purchase)
  expect(heard).toEqual(['first', 'second'])
})
