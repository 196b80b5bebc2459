const pages = new Map([
  ['collection-and-delivery', 'SupportCollectionAndDeliveryPage'],
  ['refund-and-returns', 'SupportRefundsAndReturnsPage'],
  ['tovenwick-club', 'SupportTovenwickClubPage'],
  ['subscriptions-and-repeat-orders', 'SupportSubscriptionsAndRepeatOrdersPage'],
  ['website-and-app-support', 'SupportWebsiteAndAppSupportPage'],
  ['pets', 'SupportPetsPage'],
])

/** The managed page of a support category. */
export const getApiKeyFromSlug = (slug?: string) => pages.get(slug ?? '') ?? 'SupportOtherPage'
