/*
 * Makes the banners, cards, brand rows and tiles of home and category pages. The requested entity
 * is resolved to a category and its department, which then choose words, pictures and search
 * paths. For an unknown entity, banners, offerCards and whatsOn give an empty document, while
 * brandRow covers the whole catalogue and marketing keeps to the general tiles. The tiles are also
 * used by the brand pages, and marketing takes its brand names from brandRow.
 */
import type {
  BannerCarouselItem,
  BannerCarouselPage,
  BrandCarouselPage,
  MarketingCarouselItem,
  MarketingCarouselPage,
  OfferBannerCarouselPage,
  OfferCardItem,
  WhatsOnCardPage,
} from '../../src/api/contract/content.ts'
import { findBrand } from '../catalogue/brands.mts'
import { departments, findCategory, lineage, slugOf, type Category } from '../catalogue/categories.mts'
import { products } from '../catalogue/products.mts'
import { cdnOf } from './cdn.mts'
import type { Documents, Reader } from './document.mts'
import { topOffersPage } from './offers.mts'
import { brandSearch, listingOf, onOffer, search } from './paths.mts'
import { pictureOfCategory } from './shop-menu.mts'

/** The words and picture with which a department greets its visitors. */
const greetings: Record<string, { picture: string; title: string; text: string }> = {
  Dog: {
    picture: 'dogs',
    title: 'Good dogs deserve good things',
    text: 'Food, toys and beds for every size of tail.',
  },
  Cat: {
    picture: 'cats',
    title: 'For the one in charge',
    text: 'Dinners, scratchers and somewhere warm to ignore you from.',
  },
  'Small Animal': {
    picture: 'small-pets',
    title: 'Big love for small pets',
    text: 'Hay, hideaways and everything to nibble.',
  },
  'Bird & Wildlife': {
    picture: 'birds',
    title: 'Fill the garden with song',
    text: 'Seed, suet and feeders for every visitor.',
  },
  Fish: { picture: 'fish', title: 'Dive right in', text: 'Aquariums, food and calm, clear water.' },
  Reptile: { picture: 'reptiles', title: 'Warm welcomes', text: 'Heat, light and homes for scaly friends.' },
}

/** Their animals stand at the very foot. A large window shows a part of a picture, which must have the faces in it. */
const lowPictures = new Set(['small-pets', 'birds', 'fish', 'reptiles'])

/**
 * An unknown entity leaves both undefined, so callers must check before use. For a top category
 * the two are the same object, which banners relies on to tell a department from a category below
 * it.
 */
const departmentOf = (entity: string) => {
  const category = findCategory(entity)
  return { category, department: category && lineage(category)[0] }
}

function banners({ entity, picture }: Reader): BannerCarouselPage {
  const { category, department } = departmentOf(entity)
  const greeting = greetings[department?.name ?? '']
  // A department without a greeting is handled like an unknown entity, so a new department needs
  // an entry in greetings before it shows banners.
  if (!category || !department || !greeting) return {}
  // The picture's name also decides the focal point: "fish" is kept at the bottom, "offers" in the
  // centre. The size follows the spread so that it overrides any that picture gives.
  const banner = (
    name: string,
    title: string,
    description: string,
    primaryCtaButtonText: string,
    primaryCtaPath: string,
  ): BannerCarouselItem => ({
    title,
    description,
    contentAlignment: 'left',
    brandTheme: 'tovenwick',
    themeVariant: 'light',
    mobileBackgroundImage: { ...picture(`banners/${name}`), width: 1200, height: 800 },
    mobileBackgroundImageFocalPoint: lowPictures.has(name) ? 'bottom center' : 'center center',
    primaryCtaButtonText,
    primaryCtaPath,
    showPrimaryCta: true,
  })
  // The banners share this listing path and narrow it by adding a filter, such as "-on_offer-Yes",
  // at its end.
  const shelf = listingOf(category)
  // Only the department's own page has the greeting as its title. A category below it shows its
  // own name, but keeps the department's picture and text.
  const title = category === department ? greeting.title : category.name
  const offers = `This week’s offers on ${category.name.toLowerCase()}.`
  const repeat = 'Save at least 5% on every repeat delivery.'
  const bannerCarouselItems = [
    banner(greeting.picture, title, greeting.text, 'Shop now', shelf),
    banner('offers', 'Save a little, wag a lot', offers, 'See the offers', `${shelf}-on_offer-Yes`),
    banner('tidewell', 'Never run out again', repeat, 'Start saving', `${shelf}-tidewell-Yes`),
  ]
  return { bannerCarouselBlocks: [{ bannerCarouselItems }] }
}

function offerCards(reader: Reader): OfferBannerCarouselPage {
  const { category } = departmentOf(reader.entity)
  if (!category) return {}
  // A category without children stands in as its own single shelf, so its page still gets one
  // card.
  const shelves = category.children.length > 0 ? category.children : [category]
  // Titles repeat after three cards: index 3 gives 0 again, so the fourth card has the first
  // title. The picture is the shelf's own with "-2" before the extension, so that second file must
  // exist for each shelf shown.
  const card = (shelf: Category, index: number): OfferCardItem => ({
    theme: 'tovenwick',
    themeVariant: 'light',
    // The product beside the animal that it is for.
    image: { url: pictureOfCategory(reader, shelf).replace('.png', '-2.png'), altText: '' },
    title: ['Save on the everyday', 'Something new to try', 'Favourites for less'][index % 3] ?? '',
    bodyText: `This week’s best offers on ${shelf.name.toLowerCase()}.`,
    callToAction: { buttonText: 'Shop offers', searchTerm: `${listingOf(shelf)}-on_offer-Yes` },
  })
  // Cut to six before the cards are made, so the titles go round at most twice.
  return { offerBannerCarouselBlocks: [{ items: shelves.slice(0, 6).map(card) }] }
}

/**
 * Pictures and the offers link belong to the department, but the second link leads to the category
 * asked for. On a page further down the tree, the offers are therefore wider than the listing.
 */
function whatsOn({ entity, picture }: Reader): WhatsOnCardPage {
  const { category, department } = departmentOf(entity)
  if (!category || !department) return {}
  // The ampersand is taken out for the search path alone: "bird & wildlife" is searched as "bird
  // wildlife", while the alternative text keeps it.
  const name = department.name.toLowerCase()
  return {
    imageCardBlocks: [
      {
        title: 'What’s on offer',
        mobileImageOne: picture(`cards/${department.slug}-offers`, `Offers on ${name}`),
        pathOne: onOffer(name.replace(' & ', ' ')),
        mobileImageTwo: picture(`cards/${department.slug}-new`, `New for ${name}`),
        pathTwo: listingOf(category),
      },
    ],
  }
}

function brandRow({ entity, picture }: Reader): BrandCarouselPage {
  const { category } = departmentOf(entity)
  // A product counts if the category is anywhere in its lineage, so a department takes in
  // everything below it. Without a category all products count.
  const sold = products.filter((product) => !category || lineage(product.category).includes(category))
  // A brand ranks by its most popular product, because the set keeps the first appearance after
  // sorting: products at 90 and 10 put a brand ahead of one with a single product at 80. The sort
  // makes a copy, as the product list is shared.
  const names = [
    ...new Set(sold.toSorted((one, other) => other.popularity - one.popularity).map(({ brand }) => brand)),
  ]
  const items = names.slice(0, 10).map((name) => ({
    brandName: name,
    brandLogo: picture(`brands/${slugOf(name)}`, `${name} logo`),
    navigationLocation: brandSearch(name),
  }))
  return { brandCarouselBlocks: [{ items }] }
}

/**
 * The tile is spread last and can replace any default. The general tiles use 1, 2 and 4 here and
 * give 3 to their picture-only tile, so the numbers run across two separate lists.
 */
const textTile = (sortIndex: number, tile: Partial<MarketingCarouselItem>): MarketingCarouselItem => ({
  contentType: 'TextHeaderMarketingCarouselItem',
  sortIndex,
  theme: 'tovenwick',
  themeVariant: 'dark',
  contentAlignment: 'Left',
  ...tile,
})

/** The home page, and every page without tiles of its own. */
export const generalTiles = ({ picture }: Reader) => ({
  textHeaderItems: [
    textTile(1, {
      primaryHeader: 'Puppy on the way?',
      description: 'Everything for the first weeks, on one list.',
      backgroundImage: picture('home/puppy-school'),
      callToAction: { buttonText: 'Get ready', destinationType: 'search', path: search('puppy') },
    }),
    textTile(2, {
      primaryHeader: 'Wrap up warm',
      description: 'Coats, boots and towels for muddy months.',
      backgroundImage: picture('home/winter-walks'),
      callToAction: { buttonText: 'Shop coats', destinationType: 'search', path: search('dog coat') },
    }),
    textTile(4, {
      primaryHeader: 'Small pets, big fun',
      description: 'Tunnels, chews and cosy corners.',
      backgroundImage: picture('home/small-pets'),
      callToAction: {
        buttonText: 'Discover',
        destinationType: 'category',
        path: departments.find(({ name }) => name === 'Small Animal')?.path,
      },
    }),
  ],
  imageOnlyItems: [
    {
      contentType: 'ImageOnlyMarketingCarouselItem',
      sortIndex: 3,
      backgroundImage: picture('home/wild-birds', 'Feed the birds this winter: seed, suet and feeders'),
      callToAction: { destinationType: 'search', path: search('wild bird food') },
    },
  ],
})

/** A brand's own tile: its colours, its logo and what it stands for. */
export const brandTile = (
  { picture }: Reader,
  name: string,
  department: Category,
  sortIndex: number,
): MarketingCarouselItem => ({
  contentType: 'ImageHeaderMarketingCarouselItem',
  sortIndex,
  theme: slugOf(name),
  themeVariant: 'dark',
  contentAlignment: 'Left',
  backgroundImage: picture(`tiles/${department.slug}`),
  headerImage: picture(`brands/${slugOf(name)}`, name),
  description: findBrand(name)?.story.split(/[,.:]/)[0],
  callToAction: { buttonText: 'Shop the range', destinationType: 'plp', path: brandSearch(name) },
})

function marketing(reader: Reader): MarketingCarouselPage {
  const general = generalTiles(reader)
  const { category, department } = departmentOf(reader.entity)
  if (!category || !department) return { marketingCarouselBlocks: [general] }
  // Taken from brandRow so that the tiles follow the same order of popularity, from at most ten
  // names.
  const names = brandRow(reader).brandCarouselBlocks?.[0]?.items.map(({ brandName }) => brandName) ?? []
  // These brands are left out before the cut to three, so the next brands in the row move up.
  // Fewer than three tiles appear only when the row has too few others.
  const own = names.filter((name) => !['Tovenwick', 'Veltano', 'Wag-a-Long', 'Sunstone'].includes(name))
  return {
    marketingCarouselBlocks: [
      {
        ...general,
        imageHeaderItems: own.slice(0, 3).map((name, index) => brandTile(reader, name, department, index)),
      },
    ],
  }
}

/**
 * The keys are the document names, and several may share a builder: the three offer names all give
 * the same cards.
 */
export const categoryPages: Documents = {
  BannerCarousel: banners,
  OfferBannerCarousel: offerCards,
  OfferBannersCarousel: offerCards,
  OfferCardCarousel: offerCards,
  WhatsOnCard: whatsOn,
  BrandCarousel: brandRow,
  MarketingCarousel: marketing,
  // Needs only the address of the content network, so the entity makes no difference here.
  TopOffersCarousel: ({ request }) => topOffersPage(cdnOf(request)),
}
