/*
 * Defines the content queries, injects them into the shared `api` and exports the React hooks that
 * RTK Query makes from them. Two helpers build the common definitions: `copy` for a document with
 * a fixed name, `ofEntity` for one that is asked for by category or brand. An endpoint takes such
 * a definition as it is, or spreads it and adds its own members to it. Where a `transformResponse`
 * is given, the cache and the hooks hold the mapped shape, and a mapper that throws makes the
 * query end in an error. The argument of a query picks its cache entry, even where the request
 * doesn't contain it.
 */
import { api } from '@/api/api'
import type {
  AllBrandsDocument,
  BannerCarouselPage,
  BrandCarouselPage,
  BrandPage,
  CategoryFooterCarouselDocument,
  CopyDocument,
  ExploreMenuNode,
  MarketingCarouselPage,
  MoreToExploreDocument,
  OfferBannerCarouselPage,
  PetTypeItem,
  ServiceTimes,
  SiteNavigationCategoriesDocument,
  SupportCategoryPage,
  TermsSection,
  TopProductsContent,
  WhatsOnCardPage,
} from '@/api/contract/content'
import { stripUndefinedFromObject } from '@/api/guards'
import { records } from '@/api/logger'
import type { events } from '@/telemetry/events'

import {
  bookingsNavigationMapper,
  charityLifelineSupportBannerMapper,
  guestOffersMapper,
  liveChatMapper,
  myPetsRegisterBannerMapper,
  offersCarouselMapper,
  petsAreaWelcomeBannerMapper,
  subscriptionBannerMapper,
  tapToScanMapper,
  welcomeToTovenwickMapper,
  type BannerCopy,
  type BookingsNavigationContent,
  type CharityBannerCopy,
  type GuestOffersCopy,
  type TapToScanCopy,
  type TopOffer,
  type WelcomeBannerCopy,
  type WelcomeToTovenwickCopy,
} from './content-mappers'
import {
  getRegistrationDataContentMapper,
  type MarketingPreferencesContent,
} from './marketing-preferences-mapper'
import {
  commonQuestionsMapper,
  emergencyVetHelpMapper,
  hereToHelpMapper,
  homeOfHelpMapper,
  type CommonQuestionsContent,
  type EmergencyVetHelpCopy,
  type HereToHelpContent,
  type HomeOfHelpContent,
} from './support-mappers'

/**
 * The keys of the `events` object, so an event name that isn't there fails to compile when it is
 * given to `copy` or `ofEntity`. The import is for types only: nothing of the events module is
 * loaded at run time through it.
 */
type EventKey = keyof typeof events

/** A piece of copy, the same for every page. */
const copy = (name: string, key: EventKey) => ({
  // The name goes into the path as it is, so it must need no encoding: `PetTypeItems` gives
  // `api/v1/content/static/PetTypeItems`. The helper returns a plain object, which lets an
  // endpoint spread it and add `transformResponse` or `providesTags`. A member written after the
  // spread replaces one of the same name.
  query: () => `api/v1/content/static/${name}`,
  onQueryStarted: records(key),
})

/**
 * A document of one category or brand. Its name arrives encoded as an address, which leaves the signs
 * that would end the parameter.
 */
const ofEntity = (path: string, key?: EventKey) => ({
  // Only three signs are escaped, because encoding the whole name again would turn a `%20` that is
  // already there into `%2520`. For example, `cats%20&+dogs` becomes `cats%20%26%2Bdogs`. Left
  // alone, `&` would begin another parameter, `#` would cut off the rest as a fragment, and `+` is
  // commonly read as a space. Without a `key`, the spread below adds nothing, and the endpoint has
  // no `onQueryStarted` unless it sets its own.
  query: (entity: string) =>
    `api/v1/content/${path}?entity=${entity.replace(/[&#+]/g, (sign) => encodeURIComponent(sign))}`,
  ...(key && { onQueryStarted: records(key) }),
})

/**
 * The argument of `getTopProductsContent`. With RTK Query's default cache key, each field that has
 * a value counts towards the key, whatever the order of the fields, and a field set to undefined
 * counts the same as one left out. A field added here therefore splits the cache, even if the
 * query never sends it.
 */
type TopProductsArgument = { encodedEntity?: string; encodedType?: string; isSignedIn?: boolean }

/** Everything that the retailer's editors write. All of it is only read. */
export const contentApi = api.injectEndpoints({
  // In `build.query` the first type is what the cache holds and the second is the argument. With a
  // mapper, the first type is the mapper's result; without one, it is the document as the base
  // query hands it over. A `void` endpoint has a single cache entry, one with a string has an
  // entry for each entity. `providesTags` lets the entry be fetched again when its tag is
  // invalidated, so a tag must keep the spelling used where that happens.
  endpoints: (build) => ({
    getAccountRegistrationCopyContent: build.query<CopyDocument, void>(
      copy('AccountRegistrationCopy', 'CONTENT_API_GET_ACCOUNT_REGISTRATTION_CONTENT_QUERY_STARTED'),
    ),
    getMarketingPreferencesContent: build.query<MarketingPreferencesContent, void>({
      ...copy(
        'FamilyMarketingPreferencesCopy',
        'CONTENT_API_GET_MARKETING_PREFERENCES_CONTENT_QUERY_STARTED',
      ),
      transformResponse: getRegistrationDataContentMapper,
    }),
    getPetTypeContent: build.query<CopyDocument<PetTypeItem[]>, void>(
      copy('PetTypeItems', 'CONTENT_API_GET_PET_TYPE_CONTENT_QUERY_STARTED'),
    ),
    getEmergencyVetHelpContent: build.query<EmergencyVetHelpCopy, void>({
      ...copy(
        'SiteNavigationSupportEmergencyVetHelp',
        'CONTENT_API_GET_SUPPORT_EMERGENCY_VET_HELP_QUERY_STARTED',
      ),
      transformResponse: emergencyVetHelpMapper,
    }),
    getLiveChatContent: build.query<BannerCopy, void>({
      ...copy('LiveChatCopy', 'CONTENT_API_GET_LIVE_CHAT_CONTENT_STARTED'),
      transformResponse: liveChatMapper,
    }),
    getLiveChatServiceTimes: build.query<CopyDocument<ServiceTimes>, void>(
      copy('LiveChatServiceTimes', 'CONTENT_API_GET_LIVE_CHAT_SERVICE_TIMES_STARTED'),
    ),
    getHomeOfHelpContent: build.query<HomeOfHelpContent, void>({
      ...copy('SiteNavigationSupportHomeOfHelp', 'CONTENT_API_GET_SUPPORT_HOME_OF_HELP_QUERY_STARTED'),
      transformResponse: homeOfHelpMapper,
    }),
    getHereToHelpContent: build.query<HereToHelpContent, void>({
      ...copy('SiteNavigationSupportHereToHelp', 'CONTENT_API_GET_HERE_TO_HELP_QUERY_STARTED'),
      transformResponse: hereToHelpMapper,
    }),
    getCommonQuestionsContent: build.query<CommonQuestionsContent, void>({
      // The path has `cms` in place of `static`, so `copy` doesn't fit and the members are written
      // out. The mapper throws when the page has no block, so callers then see a failed query and
      // not an empty list of questions.
      query: () => 'api/v1/content/cms/SupportLandingPage',
      onQueryStarted: records('CONTENT_API_GET_SUPPORT_COMMON_QUESTIONS_QUERY_STARTED'),
      transformResponse: commonQuestionsMapper,
    }),
    getSupportCategoryQuestionsContent: build.query<SupportCategoryPage, { key: string }>({
      // The key becomes a segment of the path and isn't escaped here, so it must already be fit
      // for an address: a `/` or `?` in it would change which document is asked for. `{ key:
      // 'delivery' }` asks for `api/v1/content/cms/delivery`.
      query: ({ key }) => `api/v1/content/cms/${key}`,
      onQueryStarted: records('CONTENT_API_GET_SUPPORT_CATEGORY_QUESTIONS_QUERY_STARTED'),
    }),
    getTapToScanCopy: build.query<TapToScanCopy, void>({
      ...copy('TapToScanCopy', 'CONTENT_API_GET_TAP_TO_SCAN_COPY_QUERY_STARTED'),
      transformResponse: tapToScanMapper,
    }),
    getWelcomeToTovenwickContent: build.query<WelcomeToTovenwickCopy, void>({
      ...copy('JoinTovenwickClubHomepageCopy', 'CONTENT_API_GET_WELCOME_TO_TOVENWICK_CONTENT_STARTED'),
      transformResponse: welcomeToTovenwickMapper,
    }),
    getGuestOffersContent: build.query<GuestOffersCopy, void>({
      ...copy('JoinTovenwickClubHomepageGuestCopy', 'CONTENT_API_GET_GUEST_OFFERS_CONTENT_STARTED'),
      transformResponse: guestOffersMapper,
    }),
    getMyPetsRegisterBannerContent: build.query<BannerCopy, void>({
      ...copy('MyPetsHeaderBannerRegisterCopy', 'CONTENT_API_GET_MY_PETS_REGISTER_BANNER_CONTENT_STARTED'),
      transformResponse: myPetsRegisterBannerMapper,
    }),
    getPetCareCentreEventsBannerContent: build.query<BannerCopy, void>({
      ...copy(
        'PetCareCentreSupportBannerCopy',
        'CONTENT_API_GET_PET_CARE_CENTRE_EVENTS_BANNER_CONTENT_STARTED',
      ),
      transformResponse: myPetsRegisterBannerMapper,
    }),
    getPetsAreaWelcomeBannerContent: build.query<WelcomeBannerCopy, void>({
      ...copy('PetsAreaWelcomeBannerCopy', 'CONTENT_API_GET_PETS_AREA_WELCOME_BANNER_CONTENT_STARTED'),
      transformResponse: petsAreaWelcomeBannerMapper,
      providesTags: ['PetsWelcomeArea'],
    }),
    getPetInsuranceSupportBannerContent: build.query<BannerCopy, void>({
      ...copy(
        'PetInsuranceSupportBannerCopy',
        'CONTENT_API_GET_PET_INSURANCE_SUPPORT_BANNER_CONTENT_STARTED',
      ),
      transformResponse: myPetsRegisterBannerMapper,
    }),
    getCharityLifelineSupportBannerContent: build.query<CharityBannerCopy, void>({
      ...copy('CharityLifelineBannerCopy', 'CONTENT_API_GET_CHARITY_LIFELINE_SUPPORT_BANNER_CONTENT_STARTED'),
      transformResponse: charityLifelineSupportBannerMapper,
      providesTags: ['CharityLifelineBanner'],
    }),
    getSubscriptionBannerContent: build.query<BannerCopy, void>({
      ...copy('TidewellSupportBannerCopy', 'CONTENT_API_GET_SUBSCRIPTION_BANNER_QUERY_STARTED'),
      transformResponse: subscriptionBannerMapper,
    }),
    getTermsAndConditionsContent: build.query<CopyDocument<TermsSection[]>, void>(
      copy('TermsAndConditions', 'CONTENT_API_GET_TERMS_AND_CONDITIONS_CONTENT'),
    ),
    /** The argument isn't sent: it keeps lists in different orders apart in the cache. */
    getTopOffersCarouselContent: build.query<TopOffer[], string | void>({
      // The request is the same for every argument, so two orders cost two requests and give two
      // cache entries, and a call without an argument has a third. No sorting happens here:
      // `offersCarouselMapper` keeps the document's order, so whoever passes an order has to apply
      // it.
      query: () => 'api/v1/content/cms/TopOffersCarousel',
      onQueryStarted: records('CMS_API_GET_TOP_OFFER_CAROUSEL_CONTENT_QUERY_STARTED'),
      transformResponse: offersCarouselMapper,
    }),
    getBookingsNavigationContent: build.query<BookingsNavigationContent, void>({
      ...copy('BookingsNavigation', 'CONTENT_API_GET_BOOKINGS_NAVIGATION_CONTENT_QUERY_STARTED'),
      transformResponse: bookingsNavigationMapper,
    }),

    // The shop's browse pages

    getExploreMenuContent: build.query<ExploreMenuNode, void>({
      ...copy('SiteNavigationAllMenus', 'CONTENT_API_GET_EXPLORE_MENU_QUERY_STARTED'),
      providesTags: ['ExploreMenuContent'],
    }),
    getAllBrands: build.query<AllBrandsDocument, void>({
      ...copy('SiteNavigationAllBrands', 'CONTENT_API_GET_ALL_BRANDS_QUERY_STARTED'),
      providesTags: ['SiteNavigationAllBrands'],
    }),
    getSiteNavigationCategories: build.query<SiteNavigationCategoriesDocument, string>(
      ofEntity('static/SiteNavigationCategories'),
    ),
    getMoreToExploreContent: build.query<MoreToExploreDocument, string>(
      ofEntity('static/MoreToExplore', 'CMS_API_GET_MORE_TO_EXPLORE_CONTENT_QUERY_STARTED'),
    ),
    getCategoryFooterCarousel: build.query<CategoryFooterCarouselDocument, string>(
      ofEntity('static/CategoryFooterCarousel', 'CMS_API_GET_CATEGORY_FOOTER_CAROUSEL_CONTENT_QUERY_STARTED'),
    ),
    getBrandCarouselContent: build.query<BrandCarouselPage, string>(
      ofEntity('cms/BrandCarousel', 'CMS_API_GET_BRAND_CAROUSEL_CONTENT_QUERY_STARTED'),
    ),
    getBannerCarouselContent: build.query<BannerCarouselPage, string>(
      ofEntity('cms/BannerCarousel', 'CMS_API_GET_BANNER_CAROUSEL_CONTENT_QUERY_STARTED'),
    ),
    getOfferBannerCarouselContent: build.query<OfferBannerCarouselPage, string>(
      ofEntity('cms/OfferBannersCarousel', 'CMS_API_GET_OFFER_BANNER_CONTENT_QUERY_STARTED'),
    ),
    getOfferCarouselContent: build.query<OfferBannerCarouselPage, string>({
      ...ofEntity('cms/OfferBannerCarousel'),
      onQueryStarted: records('CMS_API_GET_CAROUSEL_CONTENT_QUERY_STARTED', (entity: string) => entity),
    }),
    getOfferCardCarousel: build.query<OfferBannerCarouselPage, string>(
      ofEntity('cms/OfferCardCarousel', 'CONTENT_API_GET_OFFER_CARD_CAROUSEL_CONTENT_STARTED'),
    ),
    getWhatsOnOfferCards: build.query<WhatsOnCardPage, string>(
      ofEntity('cms/WhatsOnCard', 'CONTENT_API_GET_WHATS_ON_OFFER_CONTENT_STARTED'),
    ),
    getMarketingCarouselContent: build.query<MarketingCarouselPage, string | void>({
      // The entity is optional here, while `ofEntity` would write `?entity=` in any case. So the
      // value goes through `params`, and a missing one is stripped instead of being sent. Its
      // encoding is left to the base query, as the replacement in `ofEntity` isn't applied.
      query: (entity) => ({
        url: 'api/v1/content/cms/MarketingCarousel',
        params: stripUndefinedFromObject({ entity: entity ?? undefined }),
      }),
      onQueryStarted: records('CMS_API_GET_MARKETING_CAROUSEL_CONTENT_QUERY_STARTED'),
    }),
    getBrandPage: build.query<BrandPage, string>(
      ofEntity('cms/BrandPage', 'CMS_API_GET_BRAND_CONTENT_QUERY_STARTED'),
    ),
    /** `isSignedIn` isn't sent: best sellers are asked for anew when the customer signs in or out. */
    getTopProductsContent: build.query<TopProductsContent, TopProductsArgument>({
      // Takes two of the three fields and renames them for the request: `{ encodedEntity: 'dog',
      // isSignedIn: true }` sends `entity=dog` and no `type`. The function given to `records`
      // below picks the same two, in a fixed order, and either of them may be undefined.
      query: ({ encodedEntity, encodedType }) => ({
        url: 'api/v1/content/top-products',
        params: stripUndefinedFromObject({ entity: encodedEntity, type: encodedType }),
      }),
      onQueryStarted: records(
        'CMS_API_GET_TOP_PRODUCTS_CONTENT_QUERY_STARTED',
        (argument: TopProductsArgument) => [argument.encodedEntity, argument.encodedType],
      ),
    }),
  }),
})

/**
 * The names follow from the endpoints: `getBrandPage` gives `useGetBrandPageQuery` and
 * `useLazyGetBrandPageQuery`. Renaming an endpoint renames its hooks, and this list then no longer
 * compiles. A plain hook asks as soon as its component uses it, unless it is told to skip; a lazy
 * one returns a function and asks when that is called. Lazy hooks are taken out for some of the
 * endpoints only, so a further one must be added here before use.
 */
export const {
  useGetAccountRegistrationCopyContentQuery,
  useGetAllBrandsQuery,
  useGetBannerCarouselContentQuery,
  useGetBookingsNavigationContentQuery,
  useGetBrandCarouselContentQuery,
  useGetBrandPageQuery,
  useGetCategoryFooterCarouselQuery,
  useGetCharityLifelineSupportBannerContentQuery,
  useGetCommonQuestionsContentQuery,
  useGetEmergencyVetHelpContentQuery,
  useGetExploreMenuContentQuery,
  useGetGuestOffersContentQuery,
  useGetHereToHelpContentQuery,
  useGetHomeOfHelpContentQuery,
  useGetLiveChatContentQuery,
  useGetLiveChatServiceTimesQuery,
  useGetMarketingCarouselContentQuery,
  useGetMarketingPreferencesContentQuery,
  useGetMoreToExploreContentQuery,
  useGetMyPetsRegisterBannerContentQuery,
  useGetOfferBannerCarouselContentQuery,
  useGetOfferCardCarouselQuery,
  useGetOfferCarouselContentQuery,
  useGetPetCareCentreEventsBannerContentQuery,
  useGetPetInsuranceSupportBannerContentQuery,
  useGetPetTypeContentQuery,
  useGetPetsAreaWelcomeBannerContentQuery,
  useGetSiteNavigationCategoriesQuery,
  useGetSubscriptionBannerContentQuery,
  useGetSupportCategoryQuestionsContentQuery,
  useGetTapToScanCopyQuery,
  useGetTermsAndConditionsContentQuery,
  useGetTopOffersCarouselContentQuery,
  useGetTopProductsContentQuery,
  useGetWelcomeToTovenwickContentQuery,
  useGetWhatsOnOfferCardsQuery,
  useLazyGetBookingsNavigationContentQuery,
  useLazyGetCommonQuestionsContentQuery,
  useLazyGetEmergencyVetHelpContentQuery,
  useLazyGetExploreMenuContentQuery,
  useLazyGetGuestOffersContentQuery,
  useLazyGetHereToHelpContentQuery,
  useLazyGetHomeOfHelpContentQuery,
  useLazyGetMarketingCarouselContentQuery,
  useLazyGetTapToScanCopyQuery,
  useLazyGetTopOffersCarouselContentQuery,
  useLazyGetTopProductsContentQuery,
  useLazyGetWelcomeToTovenwickContentQuery,
} = contentApi
