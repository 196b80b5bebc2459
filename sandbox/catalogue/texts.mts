/*
 * Writes the descriptive copy of a product page from the product's own data. textsOf picks one of
 * three writers, for medicine, food or other goods, and lays its result over the brand text and
 * links that all products share. The writers decide their wording from the pet, the life stage and
 * keywords found in the range's name, picture or category, so renaming a range can change what its
 * page says. Guides are built as tables, partly from the product's variants.
 */
import type { BaseProduct, ProductGuide } from '../../src/api/contract/product.ts'
import { findBrand } from './brands.mts'
import { departments, lineage } from './categories.mts'
import { isFood, isMedical, lifeStageOf } from './labels.mts'
import { isHealthPlan, type Product } from './products.mts'

/**
 * The fields listed here are left to whoever builds the rest of the page. What remains has to be
 * optional, as commonTexts fills only two fields; a new required field in BaseProduct would stop
 * every writer here from compiling until it is filled or listed.
 */
type Texts = Omit<
  BaseProduct,
  | 'baseProductId'
  | 'name'
  | 'label'
  | 'brand'
  | 'imageUrls'
  | 'callouts'
  | 'promotionDescriptions'
  | 'itemSelectors'
  | 'price'
  | 'pricePerUom'
  | 'products'
  | 'offerTermsAndConditions'
>

/**
 * Keys must match the names of the top departments exactly. The values are used in sentences and
 * also compared in code, where dog, cat and fish have special cases.
 */
const pets: Record<string, string> = {
  Dog: 'dog',
  Cat: 'cat',
  'Small Animal': 'small pet',
  'Bird & Wildlife': 'bird',
  Fish: 'fish',
  Reptile: 'reptile',
}

/**
 * The first entry of the lineage is the top department, however deep the product's own category
 * lies. A department without a word of its own gives pet, which still reads well in a sentence.
 */
export const petOf = ({ category }: Product): string => pets[lineage(category)[0]?.name ?? ''] ?? 'pet'

const site = (path: string) => `https://www.tovenwick.example/${path}`

/**
 * A brand that findBrand does not know leaves just its name, with no story. Brand names are
 * encoded for the link, since a space or an ampersand would otherwise spoil the path.
 */
const commonTexts = (product: Product): Texts => ({
  aboutTheBrandText: `<b>${product.brand}</b><br>${findBrand(product.brand)?.story ?? ''}`,
  links: [
    {
      type: 'Brand',
      text: `Shop all ${product.brand}`,
      url: site(`brands/${encodeURIComponent(product.brand)}`),
    },
    {
      type: 'Shop More',
      text: `Shop more ${product.category.name.toLowerCase()}`,
      url: site(product.category.path),
    },
  ],
})

/** Daily amounts in grams, rounded as a scoop would. */
const feedingRows = (pet: string): string[][] => {
  // Anything but a cat is given the dog's weights, which works because feedingGuides calls this
  // for dogs and cats alone.
  const weights = pet === 'cat' ? [2, 3, 4, 5, 6] : [5, 10, 20, 30, 40]
  return weights.map((weight) => {
    // A cat's amount grows in a straight line, a dog's more slowly than its weight: 10kg gives
    // about 135g and 20kg about 225g, not double.
    const grams = pet === 'cat' ? 18 + weight * 9 : 24 * weight ** 0.75
    // Rounds to the nearest 5g after the activity factor is applied. A 4kg cat needs 54g, which
    // becomes 45g, 55g and 65g across the row.
    const round = (value: number) => `${Math.round(value / 5) * 5}g`
    return [`${weight}kg`, round(grams * 0.85), round(grams), round(grams * 1.2)]
  })
}

/**
 * Other pets get an empty list, so no table of dog weights ends up on a page for fish or birds.
 */
const feedingGuides = (pet: string): ProductGuide[] =>
  pet === 'dog' || pet === 'cat'
    ? [
        {
          id: 'feeding_1',
          type: 'Feeding Guide',
          title: 'How much to feed each day',
          introduction: 'Split the amount over two meals. <b>Fresh water</b> should always be within reach.',
          footer: 'A guide only: every pet is different. Weigh yours once a month and adjust.',
          table: {
            headers: [`Weight of your ${pet}`, 'Less active', 'Normal', 'Very active'],
            rows: feedingRows(pet),
          },
        },
        {
          id: 'feeding_2',
          type: 'Feeding Guide',
          title: 'Changing to this food',
          introduction: 'Take a week over it, so that the tummy can follow.',
          table: {
            headers: ['Days', 'New food', 'Old food'],
            rows: [
              ['1 to 2', '25%', '75%'],
              ['3 to 4', '50%', '50%'],
              ['5 to 6', '75%', '25%'],
              ['From 7', '100%', 'None'],
            ],
          },
        },
      ]
    : []

const foodTexts = (product: Product): Texts => {
  const { kind, range } = product
  const pet = petOf(product)
  // Only the first life stage counts, and a product without one is taken as Adult.
  const [stage = 'Adult'] = lifeStageOf(product)
  const young: Record<string, string> = {
    Puppy: 'Puppies up to 12 months',
    Kitten: 'Kittens up to 12 months',
  }
  // Puppy and Kitten have fixed wording; any other stage is put before the plural, as in Adult
  // dogs of every breed. Fish takes no s.
  const eaters = young[stage] ?? `${stage} ${pet === 'fish' ? 'fish' : `${pet}s`} of every breed`
  // Read from the category the range sits in, not from its name. A treat loses the feeding guides
  // and the claim to be complete, and gains a warning to watch the pet while it eats.
  const isTreat = /treat|biscuit|chew/i.test(range.in)
  // Some ranges have no kind, so the sentences need a phrase that fits without one.
  const taste = kind ? kind.toLowerCase() : 'a favourite recipe'
  // Name and picture are searched together, so either can mark a food as dry. One flag steers the
  // composition, the analysis, the calories and the benefits, which keeps them in step: a dry food
  // shows 26% protein and 372 kcal, any other 10.5% and 96 kcal.
  const isDry = /dry|nugget|pellet|seed|muesli|bag|sack/i.test(`${range.name} ${range.picture}`)
  // The note on young animals appears only for stage Adult and only for dogs and cats; otherwise
  // it is undefined. The technological additives are spread in for dry food, so the key is absent
  // from the rest.
  return {
    productType: 'FOOD',
    shortDescription: isTreat
      ? `A little something with ${taste}`
      : `A ${isDry ? 'complete, crunchy' : 'complete, tender'} meal with ${taste}`,
    highlights: [
      ...(range.tags ?? []),
      'No artificial colours',
      isTreat ? 'Under 10 calories each' : 'Complete & balanced',
    ],
    aboutTheProduct: `Some ${pet === 'fish' ? 'fish' : `${pet}s`} will eat anything. For all the others there is <b>${product.name}</b>: ${taste}, gently cooked and topped up with the vitamins and minerals that keep them on their feet. <br><br>The recipe is short, the ingredients are ones you know, and the pack closes again, so the last portion is as fresh as the first.`,
    featuresAndBenefits: [
      `<b>${kind || 'Named ingredients'}</b> first on the list, never “meat and animal derivatives”`,
      'Prebiotics for a settled tummy',
      'Omega 3 and 6 for healthy skin and a glossy coat',
      isDry ? 'Crunchy pieces that help to keep teeth clean' : 'Plenty of moisture for healthy kidneys',
    ],
    suitableFor: eaters,
    notSuitableFor:
      stage === 'Adult' && (pet === 'dog' || pet === 'cat')
        ? `${pet === 'dog' ? 'Puppies' : 'Kittens'} under 12 months`
        : undefined,
    composition: `${kind || 'Cereals'} 32% (of which fresh 18%), ${isDry ? 'whole grain rice 22%, peas, potato, ' : 'broth 40%, '}carrot 4%, linseed, salmon oil 2%, minerals, seaweed, parsley, cranberry.`,
    additives: {
      analyticalConstituents: isDry
        ? 'Protein 26%, fat content 14%, crude fibre 2.5%, crude ash 7%.'
        : 'Protein 10.5%, fat content 6%, crude fibre 0.4%, crude ash 2%, moisture 78%.',
      nutritionalAdditives:
        'Vitamin A 15,000 IU/kg, vitamin D3 1,500 IU/kg, vitamin E 250 mg/kg, zinc 90 mg/kg.',
      ...(isDry && {
        technologicalAdditives: 'Natural antioxidants: tocopherol extracts from vegetable oils.',
      }),
    },
    calorieContent: isDry ? '372 kcal per 100g' : '96 kcal per 100g',
    guides: isTreat ? [] : feedingGuides(pet),
    careAndSafety: 'Store in a cool, dry place and close the pack after use. Best before date: see pack.',
    warningsAndSafety: isTreat
      ? 'Watch your pet while it eats, and give treats as part of a balanced diet.'
      : undefined,
  }
}

const medicalTexts = (product: Product): Texts => {
  const pet = petOf(product)
  // A health plan differs from a single pack only in its short description. The dosage table has
  // one row for each variant, so it follows the packs on sale without any upkeep.
  return {
    productType: 'MEDICAL',
    shortDescription: isHealthPlan(product)
      ? 'All-year protection through your letter box'
      : 'Effective care that you can give at home',
    highlights: ['Chosen by our vets', 'Easy to give', 'Works from the first day'],
    aboutTheProduct: `Fleas and worms don’t take a season off. <b>${product.name}</b> was chosen by the vets of our own practices because it works, is easy to give and is kind to sensitive ${pet}s.<br><br>Not sure about the dose? Any of our stores will weigh your pet for free.`,
    featuresAndBenefits: [
      'The right dose for your pet’s weight',
      'Clear instructions with pictures',
      'Free advice from our suitably qualified people in every store',
    ],
    importantInformation: 'Weigh your pet before each treatment.',
    suitableFor: `${pet === 'cat' ? 'Cats and kittens' : 'Dogs and puppies'} from 8 weeks`,
    notSuitableFor:
      'Pets that are ill or recovering, and pregnant or nursing animals, unless your vet says so',
    composition: 'Active ingredients and amounts: see the leaflet in the pack.',
    instructions: [
      'Weigh your pet and check that the pack matches its weight.',
      'Part the hair at the back of the neck, or hide the tablet in a treat.',
      'Repeat <b>once a month</b>, or as the leaflet says.',
    ],
    guides: [
      {
        id: 'dosage_1',
        type: 'Dosage Guide',
        title: 'Dose by weight',
        table: {
          headers: ['Pack', 'Dose'],
          rows: product.variants.map(({ label }) => [label, 'One a month']),
        },
      },
    ],
    careAndSafety: 'Keep out of the reach and sight of children.',
    warningsAndSafety:
      'For animal treatment only. Wash your hands after use. Harmful to fish: do not let treated dogs swim for 48 hours.',
    regulatoryInformation: 'Use medicines responsibly. Authorised for sale by registered retailers.',
  }
}

/**
 * Measurements come from a variant's place in the list, not from its label, so variants must run
 * from small to large. The first gets a chest of 34-46cm and the third 58-70cm; from the fifth on,
 * the example is Great Dane.
 */
const sizeGuide = (product: Product): ProductGuide[] =>
  /harness|coat|collar/i.test(product.range.name)
    ? [
        {
          id: 'size_1',
          type: 'Size Guide',
          introduction: 'Measure around the widest part of the chest, with room for two fingers.',
          table: {
            headers: ['Size', 'Chest', 'Neck', 'For example'],
            rows: product.variants.map(({ label }, place) => [
              label,
              `${34 + place * 12}-${46 + place * 12}cm`,
              `${24 + place * 7}-${32 + place * 7}cm`,
              ['Chihuahua', 'Border terrier', 'Spaniel<br>Whippet', 'Labrador'][place] ?? 'Great Dane',
            ]),
          },
        },
      ]
    : []

const goodsTexts = (product: Product): Texts => {
  const pet = petOf(product)
  // Adds the recycling note for electrical goods, going by words in the range's name.
  const isElectric = /filter|thermostat|fountain|aquarium/i.test(product.range.name)
  const thing = product.range.name.toLowerCase()
  // A single variant leaves dimensions undefined, as there is nothing to choose between. The
  // specification table comes for every product, after the size guide where there is one.
  return {
    productType: 'ACCESSORY',
    shortDescription: `Made for the ${pet} who has everything, and wants this as well`,
    highlights: [...(product.range.tags ?? []), 'Tested by real pets', '2 year guarantee'],
    aboutTheProduct: `We looked for a ${thing} that works on a wet Tuesday as well as in the picture. <b>${product.name}</b> is sturdy, easy to clean and good-looking enough to leave out when visitors come.`,
    featuresAndBenefits: [
      'Strong seams and rounded edges',
      'Wipes clean in a minute',
      `Designed around how a ${pet} really behaves`,
    ],
    suitableFor: `All ${pet === 'fish' ? 'fish' : `${pet}s`}; please choose the size that fits`,
    dimensions: product.variants.length > 1 ? product.variants.map(({ label }) => label) : undefined,
    instructions: ['Remove all packaging and tags.', `Let your ${pet} get to know it in its own time.`],
    careAndSafety: 'No toy or accessory is indestructible: check it often and replace it when it is worn.',
    productCare: 'Wipe with a <b>damp cloth</b>, or see the label for washing.',
    recyclingAndWEEInformation: isElectric
      ? 'Do not put electrical products in the bin. Bring the old one to any of our stores and we will recycle it.'
      : undefined,
    guides: [
      ...sizeGuide(product),
      {
        id: 'specification_1',
        type: 'Specification Guide',
        table: {
          headers: [],
          rows: [
            ['Brand', product.brand],
            ['For', departments.find(({ name }) => name === lineage(product.category)[0]?.name)?.name ?? ''],
            ['Guarantee', '2 years'],
          ],
        },
      },
    ],
  }
}

/** Everything that a product's page tells besides price and stock. */
export const textsOf = (product: Product): Texts => {
  // Medicine is tested first, so a product that counts as both medicine and food gets the medical
  // wording with its warnings.
  const own = isMedical(product) ? medicalTexts : isFood(product) ? foodTexts : goodsTexts
  // The writer's own fields come last and would win over the shared ones if both set the same key.
  return { ...commonTexts(product), ...own(product) }
}
