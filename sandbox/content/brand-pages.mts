/*
 * Puts together the page of one brand from its catalogue record and the products sold under its
 * name. The products give the categories to shop by, and the first category's department chooses
 * the animal in the pictures. Blocks common to both kinds of page are made once, then completed as
 * a Premium or a Standard page. An entity that matches no brand gives a page without blocks
 * instead of an error.
 */
import type { BrandBannerBlock, BrandPage, BrandPageBlock } from '../../src/api/contract/content.ts'
import { findBrand, type Brand } from '../catalogue/brands.mts'
import { lineage, slugOf, type Category } from '../catalogue/categories.mts'
import { products, type Product } from '../catalogue/products.mts'
import { generalTiles } from './category-pages.mts'
import { richText, type Documents, type Reader } from './document.mts'
import { brandSearch } from './paths.mts'

/** Brands with a page of their own design. */
const premium = new Set(['Fernhollow', 'Goldentail', 'Meadowmew', 'Wildbourne'])

/**
 * Keyed by department name. A department that isn't listed, such as Fish, gets the general
 * illustration chosen in brandPage.
 */
const animals: Record<string, string> = {
  Dog: 'pet-plan-images/dog',
  Cat: 'pet-plan-images/cat',
  'Small Animal': 'pet-plan-images/rabbit',
}

/**
 * Needs only the picture function, as these words are the same for every brand.
 */
const details = (picture: Reader['picture']) => ({
  header: 'Good to know',
  description: 'What we look for in every range that we sell.',
  detailItems: [
    {
      header: 'Made in Britain',
      description: 'By people we know by name.',
      image: picture('pet-plan-images/pawprint-heart'),
    },
    {
      header: 'Vet approved',
      description: 'Checked by our own practices.',
      image: picture('pet-plan-images/vet'),
    },
    {
      header: 'Loved by pets',
      description: 'Tried by the toughest critics.',
      image: picture('pet-plan-images/benefit-hand-and-heart'),
    },
    {
      header: 'Great value',
      description: 'Or we’ll put it right.',
      image: picture('pet-plan-images/pound-sign'),
    },
  ],
})

/**
 * The animal is a picture name already chosen by brandPage, so the endorsements show the same one
 * as the banners.
 */
const endorsements = (picture: Reader['picture'], { name }: Brand, animal: string) => ({
  image: picture(animal),
  endorsementItems: [
    {
      authorName: 'Megan',
      location: 'Leeds',
      endorsement: `“Since we changed to ${name} the bowl is licked clean. So is the floor around it.”`,
    },
    {
      authorName: 'Tariq',
      location: 'Luton',
      endorsement: '“She used to inspect her dinner. Now she supervises me while I serve it.”',
    },
    {
      authorName: 'Rhian',
      location: 'Swansea',
      endorsement: '“Shiny coat, bright eyes, and far too much energy at six in the morning.”',
    },
  ],
})

function brandPage(reader: Reader): BrandPage {
  const brand = findBrand(reader.entity)
  if (!brand) return { brandPageBlocks: [] }
  const { picture } = reader
  const sold = products.filter((product) => product.brand === brand.name)
  // The set keeps the order in which categories first appear among the products. It compares
  // objects, not names, so it relies on products of one category sharing the same category object.
  const shelves = [...new Set(sold.map(({ category }) => category))]
  // A lineage starts at the department, so its first entry is the one wanted. A brand that sells
  // for several animals goes by its first product; one without products has no department.
  const department = shelves[0] && lineage(shelves[0])[0]?.name
  const animal = animals[department ?? ''] ?? 'pets-illustration-vip-club'
  // Product pictures are addressed by product id on the host that the caller used, not through the
  // reader's picture function.
  const pictureOf = (product?: Product) => ({
    url: `${reader.request.protocol}://${reader.request.host}/cdn/products/${product?.id ?? ''}.png`,
  })
  // The search finds a product for each shelf, because the shelves are taken from the same list.
  // The first product of a category stands for it.
  const shelfPicture = (category: Category) =>
    pictureOf(sold.find((product) => product.category === category))
  // The category is added as one more filter behind the brand's search path. Its name is encoded
  // because it may hold spaces or an ampersand: "Bird & Wildlife" would become
  // Bird%20%26%20Wildlife.
  const linkTo = (category: Category) => ({
    text: category.name,
    image: shelfPicture(category),
    path: `${brandSearch(brand.name)}-category-${encodeURIComponent(category.name)}`,
  })
  // What is passed as more goes straight behind the brand's search path, so it must begin with a
  // hyphen, as "-tidewell-Yes" does. Left out, the button leads to the brand's whole range.
  const banner = (title: string, description: string, button: string, more = ''): BrandBannerBlock => ({
    title,
    description,
    primaryCtaButtonText: button,
    primaryCtaPath: `${brandSearch(brand.name)}${more}`,
    mobileBackgroundImage: picture(animal),
    desktopBackgroundImage: picture(animal),
  })
  const repeat = banner(
    'Delivered before the bowl is empty',
    `Save at least 5% on ${brand.name} with Tidewell repeat delivery.`,
    'Start saving',
    '-tidewell-Yes',
  )
  // Both kinds of page spread this first and add their own blocks after it, so a change here shows
  // on every brand page.
  const shared: BrandPageBlock = {
    brandHeaderBanner: {
      ...banner(brand.name, brand.story, 'Shop the range'),
      logoImage: picture(`brands/${slugOf(brand.name)}`, brand.name),
    },
    shopByBlock: {
      title: `Shop ${brand.name}`,
      descriptionPortableText: richText(`## About ${brand.name}`, brand.story),
      categories: shelves.map(linkTo),
    },
    brandDetails: details(picture),
    tidewellBanner: repeat,
  }
  // Brands outside the premium set end here. Only a brand whose first department is Dog gets the
  // dog nutrition content; one with another department, or none, gets the general one.
  if (!premium.has(brand.name))
    return {
      brandPageBlocks: [
        {
          ...shared,
          brandMarketingType: 'Standard',
          moreInfoBannerBlock: banner(
            'Not sure which one?',
            'Start with what other pets love most.',
            'See favourites',
          ),
          nutritionalAdviceBanners: [
            {
              ...banner('Feeding time', 'How much, how often, and what to do about that look.', 'Shop food'),
              contentName: department === 'Dog' ? 'dog-nutrition' : 'nutrition',
            },
          ],
        },
      ],
    }
  // The extended block lists the brand's products under their categories. As the shelves come from
  // those products, each product lands in exactly one group and no group is empty. The link text
  // uses || so that an empty kind, and not just a missing one, gives way to the product's name.
  return {
    brandPageBlocks: [
      {
        ...shared,
        brandMarketingType: 'Premium',
        endorsements: endorsements(picture, brand, animal),
        extendedShopByBlock: {
          title: 'Find their favourite',
          description: 'Made for every age and appetite.',
          brandImage: picture(`brands/${slugOf(brand.name)}`, brand.name),
          categories: shelves.map((category) => ({
            title: category.name,
            image: shelfPicture(category),
            items: sold
              .filter((product) => product.category === category)
              .map((product) => ({
                text: product.kind || product.name,
                image: pictureOf(product),
                path: `product/${product.id}`,
              })),
          })),
        },
        moreInfoMarketingCarousel: { header: 'More to discover', ...generalTiles(reader) },
        furtherBrandDetails: {
          header: `Why ${brand.name}?`,
          detailItems: [
            {
              header: 'One farm, one recipe',
              description: 'Every ingredient has an address that we can visit.',
              image: picture('banners/family'),
            },
            {
              header: 'Checked by vets',
              description: 'Balanced for each age, size and appetite.',
              image: picture('banners/health'),
            },
            {
              header: 'Never run out',
              description: 'On repeat delivery it arrives before the bowl is empty.',
              image: picture('banners/tidewell'),
            },
          ],
        },
        brandVideo: {
          title: 'Behind the scenes',
          caption: `A day with ${brand.name}`,
          previewImage: picture('banners/film'),
          video: picture('onboarding-tutorial-my-pets.mp4'),
        },
      },
    ],
  }
}

export const brandPages: Documents = { BrandPage: brandPage }
