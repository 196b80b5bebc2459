/*
 * Answers the shop's navigation documents from the catalogue: the menu tree, the brand list, the
 * tiles of a category, a few fixed links and the footer carousel. The table at the end ties each
 * document name to the function that builds it. The reader's entity picks the category, while its
 * request and picture lookup give the image addresses. The best seller of a category decides both
 * its picture and its rank among the tiles.
 */
import type {
  AllBrandsDocument,
  CategoryFooterCarouselDocument,
  CategoryLink,
  ExploreMenuNode,
  MoreToExploreDocument,
  SiteNavigationCategoriesDocument,
} from '../../src/api/contract/content.ts'
import { brands } from '../catalogue/brands.mts'
import { departments, findCategory, lineage, type Category } from '../catalogue/categories.mts'
import { products } from '../catalogue/products.mts'
import type { Documents, Reader } from './document.mts'
import { listingOf, onOffer, search } from './paths.mts'

/**
 * The keys must equal the department names in the catalogue; a name that is missing here gets the
 * family banner.
 */
const avatars: Record<string, string> = {
  Dog: 'dog-avatar',
  Cat: 'cat-avatar',
  'Small Animal': 'small-animal-avatar',
  'Bird & Wildlife': 'bird-avatar',
  Fish: 'fish-avatar',
  Reptile: 'reptile-avatar',
}

const visitors: Record<string, string> = {
  Dog: 'dogs',
  Cat: 'cats',
  'Small Animal': 'small animals',
  'Bird & Wildlife': 'birds & wildlife',
  Fish: 'fish',
  Reptile: 'reptiles',
}

/** The best-selling product stands for a category. */
const bestOf = (category: Category) =>
  products
    .filter((product) => !product.range.bare && lineage(product.category).includes(category))
    .toSorted((one, other) => other.popularity - one.popularity)[0]

/**
 * A category below a department borrows the picture of its best seller, with an address built from
 * the protocol and host of the request. A department, or a category without a matching product,
 * takes an avatar instead.
 */
export function pictureOfCategory({ picture, request }: Reader, category: Category): string {
  const best = category.parent && bestOf(category)
  return best
    ? `${request.protocol}://${request.host}/cdn/products/${best.id}.png`
    : picture(avatars[category.name] ?? 'banners/family').url
}

/**
 * The "-all" ending keeps this id apart from that of the surrounding branch, which uses the bare
 * slug.
 */
const leaf = (category: Category, title = category.name): ExploreMenuNode => ({
  title,
  itemId: `${category.slug}-all`,
  target: { value: listingOf(category) },
})

function branch(reader: Reader, category: Category): ExploreMenuNode {
  const image = pictureOfCategory(reader, category)
  // The recursion ends here. A category without children is itself the link, so it takes the bare
  // slug and needs no "All" entry.
  if (category.children.length === 0) return { ...leaf(category), itemId: category.slug, image }
  // Lowers the first letter only when a small letter follows: "Beds" becomes "All beds", but a
  // name that starts with "UV" stays as it is.
  const all = `All ${category.name.replace(/^[A-Z](?=[a-z])/, (letter) => letter.toLowerCase())}`
  // A branch has no target of its own, so its own listing comes first among its items.
  return {
    title: category.name,
    itemId: category.slug,
    image,
    items: [leaf(category, all), ...category.children.map((child) => branch(reader, child))],
  }
}

const menu = (reader: Reader): ExploreMenuNode => ({
  title: 'Shop',
  itemId: 'shop',
  items: departments.map((department) => ({
    title: department.name,
    itemId: department.slug,
    image: pictureOfCategory(reader, department),
    items: [
      {
        title: `Everything for ${visitors[department.name] ?? 'pets'}`,
        itemId: `${department.slug}-page`,
        image: pictureOfCategory(reader, department),
        target: { value: department.path },
      },
      ...department.children.map((child) => branch(reader, child)),
      {
        title: `${department.name} offers`,
        itemId: `${department.slug}-offers`,
        image: reader.picture('offers-avatar').url,
        target: { value: onOffer(department.name.toLowerCase().replace(' & ', ' ')) },
      },
    ],
  })),
})

/**
 * Sorting the names first also puts the letters in order, since a Set keeps the order in which
 * values were added. Both steps go by exact character, so "a" and "A" would be separate letters.
 */
const allBrands = (): AllBrandsDocument => {
  const names = brands.map(({ name }) => name).toSorted()
  const letters = [...new Set(names.map((name) => name.charAt(0)))]
  return {
    items: letters.map((letter) => ({
      letter,
      brands: names.filter((name) => name.startsWith(letter)).map((name) => ({ name })),
    })),
  }
}

/**
 * Takes the reader first, so that the result can be handed straight to map. A category with
 * children links to its own page, one without to its listing.
 */
const linkTo =
  (reader: Reader) =>
  (category: Category): CategoryLink => ({
    name: category.name,
    image: pictureOfCategory(reader, category),
    uri: category.children.length > 0 ? category.path : listingOf(category),
  })

/** Tiles of a category: what sells most first, then everything below it. */
function categoryLinks(reader: Reader): SiteNavigationCategoriesDocument {
  const category = findCategory(reader.entity)
  if (!category) return {}
  // A category without children shows its parent's children instead, itself among them; with no
  // parent either, the list is empty.
  const children = category.children.length > 0 ? category.children : (category.parent?.children ?? [])
  const popularity = (child: Category) => bestOf(child)?.popularity ?? 0
  // toSorted makes a new array, so the full list below keeps the catalogue's order. A child
  // without products counts as 0 and sinks to the end.
  const top = children.toSorted((one, other) => popularity(other) - popularity(one)).slice(0, 4)
  // Five children give no top tiles. Six give four, and those four appear again in the full list.
  return {
    items: {
      topCategories: children.length > 5 ? top.map(linkTo(reader)) : [],
      categories: children.map(linkTo(reader)),
      offersPage: { name: 'Offers', uri: onOffer(category.name.toLowerCase().replace(' & ', ' ')) },
    },
  }
}

const moreToExplore = (): MoreToExploreDocument => ({
  items: {
    heading: 'More to explore',
    callToActions: [
      { title: 'Find a store', destination: '/find-us' },
      { title: 'Grooming', destination: '/grooming-landing' },
      { title: 'Health plan', destination: '/health-plan' },
    ],
  },
})

/**
 * The departments stand in only when the entity names no category. A known category without
 * children gives an empty carousel, because ?? doesn't replace an empty array.
 */
const footer = (reader: Reader): CategoryFooterCarouselDocument => ({
  items: {
    items: (findCategory(reader.entity)?.children ?? departments).map((category) => ({
      name: category.name,
      imageUrl: pictureOfCategory(reader, category),
      searchTerm: search(category.name.toLowerCase()),
    })),
  },
})

export const shopMenu: Documents = {
  SiteNavigationAllMenus: menu,
  SiteNavigationAllBrands: allBrands,
  SiteNavigationCategories: categoryLinks,
  MoreToExplore: moreToExplore,
  CategoryFooterCarousel: footer,
}
