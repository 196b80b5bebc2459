/*
 * Turns the documents of the content queries into the flat shapes declared here. Small helpers
 * reduce a picture, a button or a button's label, and the mappers put their results together with
 * the texts. The mappers differ in what they put up with: the banner ones read a picture or button
 * directly, while those for joining and guest offers fill gaps with empty strings. Offers and
 * bookable services are mapped entry by entry.
 */
import type {
  BookingsNavigationCard,
  BookingsNavigationCopy,
  CharityCopy,
  ContentImage,
  Copy,
  CopyCallToAction,
  CopyDocument,
  TopOffersPage,
} from '@/api/contract/content'

import { mapEntries } from './map-entries'

// A document that lacks what a mapper reaches into makes it throw: the request then counts as failed. In a list only
// the entry is left out.

type Image = { url: string; altText: string }
type CopyButton = { label: string; type?: CopyCallToAction['type']; destination: string }

export type TapToScanCopy = { topText?: string; bottomText?: string; imageUri: string; imageAltText: string }
export type BannerCopy = { title?: string; body?: string; image: Image; button: CopyButton }
/**
 * The picture is optional here and keeps the document's own shape, so its `altText` may be
 * missing, unlike in `BannerCopy`.
 */
export type CharityBannerCopy = Omit<BannerCopy, 'image'> & {
  totalRaised: number | undefined
  preferredCharity: CharityCopy['preferredCharity']
  image?: ContentImage
}
export type WelcomeBannerCopy = {
  heading?: string
  subHeading?: string
  bodyText?: string
  userName?: string
  image: Image | null
  button?: CopyCallToAction
}
export type WelcomeToTovenwickCopy = {
  title: string
  subTitle: string
  description: string
  image: Image
  /** Labels only: the screen knows where its buttons lead. */
  primaryCta: string
  secondaryCta: string
}
export type GuestOffersCopy = {
  title: string
  subtitle: string
  image: Image
  primaryButton: string
  secondaryButton: string
}
export type TopOffer = {
  discountType: 'Offer'
  image: string
  discountDescription: string
  discountTarget: string
  validity: string
  buttonText?: string
  searchTerm?: string
}
export type BookingsNavigationItem = {
  imageOutline: { uri: string | undefined }
  imageSelected: { uri: string | undefined }
  logo?: ContentImage | undefined
  label: string
  cards: BookingsNavigationCard[]
}
export type BookingsNavigationContent = { title: string; carouselItems: BookingsNavigationItem[] }

/**
 * Makes the picture and a first button required, so `callToActions[0]` needs no check to compile.
 * Nothing verifies this at run time: an empty list makes `buttonOf` throw.
 */
type BannerDocument = CopyDocument<Copy & { image: ContentImage; callToActions: [CopyCallToAction] }>

const imageOf = (image: ContentImage): Image => ({ url: image.url, altText: image.altText ?? '' })
const buttonOf = ({ title, type, destination }: CopyCallToAction): CopyButton => ({
  label: title,
  type,
  destination,
})
/**
 * Takes the first button of the type and keeps its title only. No list, no match or no title gives
 * an empty string, so callers needn't handle undefined.
 */
const labelOf = ({ callToActions }: Copy, type: CopyCallToAction['type']) =>
  callToActions?.find((action) => action.type === type)?.title ?? ''

export const tapToScanMapper = ({ items }: CopyDocument<Copy & { image: ContentImage }>): TapToScanCopy => ({
  topText: items.heading,
  bottomText: items.bodyText,
  imageUri: items.image.url,
  imageAltText: items.image.altText ?? '',
})

const bannerMapper = ({ items }: BannerDocument): BannerCopy => ({
  title: items.heading,
  body: items.bodyText,
  image: imageOf(items.image),
  button: buttonOf(items.callToActions[0]),
})
/**
 * Three names for one function: a change to `bannerMapper` reaches all three, and also the pet
 * care centre and pet insurance banners, whose endpoints use this first name.
 */
export const myPetsRegisterBannerMapper = bannerMapper
export const liveChatMapper = bannerMapper
export const subscriptionBannerMapper = bannerMapper

/**
 * Reads a single `callToAction`, not a list, and throws without it. A missing picture passes
 * through as undefined.
 */
export const charityLifelineSupportBannerMapper = ({
  items,
}: CopyDocument<CharityCopy & { callToAction: CopyCallToAction }>): CharityBannerCopy => ({
  title: items.heading,
  body: items.bodyText,
  totalRaised: items.totalRaised,
  preferredCharity: items.preferredCharity,
  image: items.image,
  button: buttonOf(items.callToAction),
})

/**
 * The button is passed on as it is, with `title` and not `label`, and may be missing. The picture
 * becomes null when there is none.
 */
export const petsAreaWelcomeBannerMapper = ({ items }: CopyDocument): WelcomeBannerCopy => ({
  heading: items.heading,
  subHeading: items.subText,
  bodyText: items.bodyText,
  userName: items.headingNameSegment,
  image: items.image ? imageOf(items.image) : null,
  button: items.callToAction,
})

export const welcomeToTovenwickMapper = ({ items }: CopyDocument): WelcomeToTovenwickCopy => ({
  title: items.heading ?? '',
  subTitle: items.subHeading ?? '',
  description: items.bodyText ?? '',
  image: { url: items.image?.url ?? '', altText: items.image?.altText ?? '' },
  primaryCta: labelOf(items, 'Primary'),
  secondaryCta: labelOf(items, 'Secondary'),
})

/**
 * The subtitle comes from `bodyText`, whereas `welcomeToTovenwickMapper` takes its one from
 * `subHeading` and uses `bodyText` as the description.
 */
export const guestOffersMapper = ({ items }: CopyDocument): GuestOffersCopy => ({
  title: items.heading ?? '',
  subtitle: items.bodyText ?? '',
  image: { url: items.image?.url ?? '', altText: items.image?.altText ?? '' },
  primaryButton: labelOf(items, 'Primary'),
  secondaryButton: labelOf(items, 'Secondary'),
})

type OfferBlocks = NonNullable<TopOffersPage['offerCarouselBlocks']>

/** A member of an offer's call to action replaces the one of the same name. */
export const offersCarouselMapper = ({
  offerCarouselBlocks,
}: {
  /**
   * Only the first block is used. Without the list the result is empty; with an empty list,
   * reading `items` of its first block throws and the query fails.
   */
  offerCarouselBlocks?: [OfferBlocks[number]]
}): TopOffer[] =>
  mapEntries(offerCarouselBlocks?.[0].items ?? [], (offer) => ({
    discountType: 'Offer',
    image: offer.image.url,
    discountDescription: offer.offerHighlightTitleSegment,
    discountTarget: offer.applicableProductsTitleSegment,
    validity: offer.validUntilDate,
    ...offer.callToAction,
  }))

/**
 * A missing list of services throws, but a fault within one service costs that service only.
 * Missing pictures are no fault: their `uri` is undefined.
 */
export const bookingsNavigationMapper = ({
  items,
}: CopyDocument<BookingsNavigationCopy>): BookingsNavigationContent => ({
  title: items.heading,
  carouselItems: mapEntries(items.bookingsNavigationItems, (service) => ({
    imageOutline: { uri: service.inactiveImage?.url },
    imageSelected: { uri: service.activeImage?.url },
    logo: service.logo,
    label: service.title,
    cards: service.bookingsNavigationCards,
  })),
})
