/*
 * Turns a short table of offers into the blocks of the carousel page. Each row becomes a picture
 * address under the given cdn, two halves of a title, an end date and a button that searches for
 * discounted products. The dates are worked out at each call, not when the module loads.
 */
import type { TopOffersPage } from '../../src/api/contract/content.ts'
import { dateIn } from '../customers/vouchers.mts'
import { onOffer } from './paths.mts'

/**
 * Each image needs a scene "offers/<image>" in pictures.mts, which has its own wording.
 */
const offers: [image: string, saving: string, target: string, searchTerm: string, days: number][] = [
  ['dog-treats', '3 for 2', 'on dog treats', 'dog treats', 24],
  ['cat-food', 'Save £6', 'on big packs of cat food', 'cat food', 17],
  ['puppy', '£10 off', 'puppy starter kits', 'puppy', 31],
  ['small-pet', '20% off', 'hay and bedding', 'hay', 12],
  ['wild-bird', '2 for £10', 'on wild bird food', 'bird food', 45],
  ['aquatics', '15% off', 'all aquariums', 'aquarium', 20],
]

/** The offers open to everybody, as the carousel page holds them. */
export const topOffers = (cdn: string) =>
  offers.map(([image, saving, target, term, days]) => ({
    image: { url: `${cdn}images/offers/${image}.png`, altText: `${saving} ${target}` },
    offerHighlightTitleSegment: saving,
    applicableProductsTitleSegment: target,
    validUntilDate: `Valid until ${dateIn(days)}`,
    callToAction: { buttonText: 'Shop now', searchTerm: onOffer(term) },
  }))

export const topOffersPage = (cdn: string): TopOffersPage => ({
  offerCarouselBlocks: [{ items: topOffers(cdn) }],
})
