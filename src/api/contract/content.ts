/** Documents of the content API: `static/<key>` is copy, `cms/<key>` a managed page. */

export interface ContentImage {
  url: string
  altText?: string
  width?: number
  height?: number
}

export interface CopyCallToAction {
  title: string
  type?: 'Primary' | 'Secondary'
  /** A place in the words of the retailer's web site, such as "/health-plan". */
  destination: string
}

/** A text behind a word; `name` is its placeholder in the body text. */
export interface CopyModal {
  name: string
  title: string
  copy?: { heading?: string; bodyText?: string; children?: Copy[] }
}

export interface Copy {
  heading?: string
  subHeading?: string
  subText?: string
  headingNameSegment?: string
  bodyText?: string
  image?: ContentImage
  callToAction?: CopyCallToAction
  callToActions?: CopyCallToAction[]
  children?: Copy[]
  modals?: CopyModal[]
  inlineImages?: { name?: string; image?: ContentImage }[]
}

export interface CopyDocument<T = Copy> {
  items: T
}

/** Whom the customer supports, with the words above the name. */
export type PreferredCharity = { label: string; charityName: string }

export interface CharityCopy extends Copy {
  /** Pounds. */
  totalRaised?: number
  preferredCharity?: PreferredCharity | null
}

export interface PetTypeItem {
  title: string
  image: string
}

/** Rich text: a paragraph, heading or list item, with its marked pieces. */
export interface PortableTextBlock {
  _type: string
  _key?: string
  style?: string
  listItem?: string
  level?: number
  children?: { _type: string; _key?: string; text: string; marks?: string[] }[]
  markDefs?: { _key: string; _type: string; href?: string }[]
}

// Support

export interface ServiceTimes {
  title: string
  openCloseTimes?: { days: string; times: string }[]
}

export interface HomeOfHelpItem {
  itemId: string
  itemSize: 'FullWidth' | 'HalfWidth'
  title: string
  imageUri: string
  /** A support category. */
  slug: string
}

export interface HomeOfHelpContent {
  title: string
  subTitle: string
  items?: HomeOfHelpItem[]
}

/** One way to reach the retailer. */
export interface ContactOption {
  title: string
  image?: ContentImage
  content: {
    image?: ContentImage
    title: string
    bodyText: string
    buttonLabel: string
    buttonLink: string
  }
  socialProviders?: {
    introText: string
    links?: { name: string; altText: string; value: string; iconUrl: string }[]
  }
  address?: { introText: string; addressLines?: string[] }
}

export interface ContentQuestion {
  title: string
  contentPortableText: PortableTextBlock[]
}

export interface SupportCategoryBlock {
  title: string
  cta: { title: string; descriptionPortableText: PortableTextBlock[]; buttonText: string; path: string }
  faqs: { items: ContentQuestion[] }[]
}

export interface SupportLandingPage {
  /** The first block's members are the categories, among other fields. */
  supportContainerBlocks: Record<string, unknown>[]
}

export interface SupportCategoryPage {
  accordionContainerBlocks?: Record<
    string,
    { title: string; accordions?: { title: string; items?: ContentQuestion[] }[] }
  >
}

export interface TermsSection {
  title?: string
  sortOrder: number
  sectionId: string
  termsAndConditionsItems?: {
    textBlocks?: string[]
    hyperlinks?: { name: string; title: string; value: string }[]
    bulletPoints?: { name: string; value: string }[]
  }[]
}

// Offers and bookings

export interface TopOfferItem {
  image: ContentImage
  offerHighlightTitleSegment: string
  applicableProductsTitleSegment: string
  validUntilDate: string
  callToAction: { buttonText: string; searchTerm: string }
}

export interface TopOffersPage {
  offerCarouselBlocks?: { items: TopOfferItem[] }[]
}

export interface BookingsNavigationCard {
  tag: string
  heading: string
  description: string
  callToAction?: CopyCallToAction
}

export interface BookingsNavigationCopy {
  heading: string
  bookingsNavigationItems: {
    title: string
    activeImage?: ContentImage
    inactiveImage?: ContentImage
    logo?: ContentImage
    bookingsNavigationCards: BookingsNavigationCard[]
  }[]
}

// Browse pages

export interface ExploreMenuNode {
  title?: string
  itemId?: string
  image?: string
  /** Shows the tier's nodes as sections with their own children. */
  showChildren?: boolean
  target?: { value?: string }
  items?: ExploreMenuNode[]
}

export interface AllBrandsDocument {
  items: { letter: string; brands?: { name: string }[] }[]
}

export interface CategoryLink {
  name: string
  image: string
  uri: string
}

export interface SiteNavigationCategoriesDocument {
  items?: {
    topCategories?: CategoryLink[]
    categories?: CategoryLink[]
    offersPage?: { name?: string; uri?: string }
  }
}

export interface MoreToExploreDocument {
  items: { heading: string; callToActions: CopyCallToAction[] }
}

export interface CategoryFooterCarouselDocument {
  items: { items: { imageUrl: string; name: string; searchTerm: string }[] }
}

export interface BrandCarouselPage {
  brandCarouselBlocks?: {
    items: { brandName: string; brandLogo?: ContentImage; navigationLocation: string }[]
  }[]
}

export interface BannerCarouselItem {
  title?: string
  description?: string
  contentAlignment?: 'left' | 'center' | 'right'
  brandTheme?: string
  themeVariant?: string
  mobileBackgroundImage?: ContentImage
  /** Vertical, then horizontal: "center right". */
  mobileBackgroundImageFocalPoint?: string
  logoImage?: ContentImage
  mobileForegroundImage?: ContentImage
  pawprintMobileBackgroundImage?: ContentImage
  displayPawprint?: boolean
  primaryCtaButtonText?: string
  primaryCtaPath?: string
  showPrimaryCta?: boolean
  secondaryCtaButtonText?: string
  secondaryCtaPath?: string
  showSecondaryCta?: boolean
}

export interface BannerCarouselPage {
  bannerCarouselBlocks?: { bannerCarouselItems?: BannerCarouselItem[] }[]
}

/** Where a block or tile leads. */
export interface BlockCallToAction {
  buttonText?: string
  /** "search", "plp", "category" or "sign-up"; any other leads home. */
  destinationType?: string
  path?: string
  queryParameter?: string
  searchTerm?: string
}

export interface OfferCardItem {
  theme?: string
  themeVariant?: string
  image: ContentImage
  title: string
  bodyText: string
  callToAction: BlockCallToAction
}

export interface OfferBannerCarouselPage {
  offerBannerCarouselBlocks?: { items: OfferCardItem[] }[]
}

export interface WhatsOnCardPage {
  imageCardBlocks?: {
    title?: string
    mobileImageOne?: ContentImage
    pathOne?: string
    mobileImageTwo?: ContentImage
    pathTwo?: string
  }[]
}

export interface MarketingCarouselItem {
  contentType: string
  sortIndex: number
  theme?: string
  themeVariant?: string
  /** "Left", "Center" or "Right". */
  contentAlignment?: string
  backgroundImage?: ContentImage
  headerImage?: ContentImage
  primaryHeader?: string
  secondaryHeader?: string
  description?: string
  callToAction?: BlockCallToAction
}

export interface MarketingCarouselBlock {
  header?: string
  textHeaderItems?: MarketingCarouselItem[]
  imageHeaderItems?: MarketingCarouselItem[]
  imageOnlyItems?: MarketingCarouselItem[]
}

export interface MarketingCarouselPage {
  marketingCarouselBlocks?: MarketingCarouselBlock[]
}

export interface BrandBannerBlock {
  contentName?: string
  title?: string
  description?: string
  primaryCtaButtonText?: string
  primaryCtaPath?: string
  mobileBackgroundImage?: ContentImage
  desktopBackgroundImage?: ContentImage
  logoImage?: ContentImage
}

export interface BrandMenuItem {
  text: string
  image?: ContentImage
  path?: string
}

export interface BrandDetails {
  header?: string
  description?: string
  detailItems?: { header: string; description: string; image?: ContentImage }[]
}

export interface BrandPageBlock {
  /** "Standard" or "Premium". */
  brandMarketingType?: string
  brandHeaderBanner?: BrandBannerBlock
  shopByBlock?: {
    title?: string
    descriptionPortableText?: PortableTextBlock[]
    categories?: BrandMenuItem[]
  }
  brandDetails?: BrandDetails
  moreInfoBannerBlock?: BrandBannerBlock
  nutritionalAdviceBanners?: BrandBannerBlock[]
  tidewellBanner?: BrandBannerBlock
  endorsements?: {
    image?: ContentImage
    endorsementItems?: { authorName: string; location: string; endorsement: string }[]
  }
  extendedShopByBlock?: {
    title?: string
    description?: string
    brandImage?: ContentImage
    categories?: { title: string; image?: ContentImage; items?: BrandMenuItem[] }[]
  }
  moreInfoMarketingCarousel?: MarketingCarouselBlock
  furtherBrandDetails?: BrandDetails
  brandVideo?: { title?: string; caption?: string; previewImage?: ContentImage; video?: ContentImage }
}

export interface BrandPage {
  brandPageBlocks?: BrandPageBlock[]
}

export interface TopProduct {
  baseProductId: string
  name: string
  imageUrls?: string[]
  price?: { min?: number; max?: number }
  /** "Yes" marks an offer. */
  onOffer?: string
  productRank: number
}

export interface TopProductsContent {
  header?: string
  ctaText?: string
  ctaPath?: string
  products: TopProduct[]
}
