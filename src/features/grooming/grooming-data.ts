export const dogTypes = ['Toy', 'Small/Medium', 'Large', 'Giant'] as const
export type DogType = (typeof dogTypes)[number]

/** Which dogs are of which size. */
export const moreInfo: { dogType: DogType; breedExamples: string }[] = [
  {
    dogType: 'Toy',
    breedExamples: 'Patterdale Terrier, Chihuahua, Miniature Dachshund, Pomeranian, Yorkshire Terrier',
  },
  {
    dogType: 'Small/Medium',
    breedExamples: 'Whippet, Staffordshire Bull Terrier, Scottish Terrier, French Bulldog, Cockerpoo, Beagle',
  },
  { dogType: 'Large', breedExamples: 'Golden Retriever, German Shepherd, Dalmatian, Husky, Labrador' },
  {
    dogType: 'Giant',
    breedExamples: 'Bernese Mountain Dog, Great Dane, Newfoundland, Rottweiler, St Bernard',
  },
]

export type GroomingService = {
  name: string
  type?: string
  /** May hold bold tags. */
  description: string
  /** Whole pounds. */
  cost: Record<DogType, number>
}

const costs = (toy: number, small: number, large: number, giant: number) => ({
  Toy: toy,
  'Small/Medium': small,
  Large: large,
  Giant: giant,
})

const from = '<br><b>Salon pricing from*</b>'

export const servicesData: GroomingService[] = [
  {
    name: 'Long haired breeds',
    type: '(Full groom)',
    description: `A pre-groom and two warm-water baths, then a blow dry and full body styling. We’ll clean their ears and clip their nails too.${from}`,
    cost: costs(46, 49, 61, 82),
  },
  {
    name: 'Smooth haired breeds',
    type: '(Full groom)',
    description: `A pre-groom, two warm-water baths, a brush and a blow dry, with clean ears and a nail clip. Body styling isn’t included.${from}`,
    cost: costs(32, 37, 45, 50),
  },
  {
    name: 'Bath, brush & blow dry',
    description: `Keeps your dog fresh between full grooms, with two warm-water baths, a brush through their coat and a blow dry.${from}`,
    cost: costs(25, 28, 32, 37),
  },
  {
    name: 'Puppy groom',
    type: '(From 3 - 6 months)',
    description:
      'A gentle first groom with two warm-water baths, a brush through and a soft blow dry. We’ll clean their ears, and tidy their eyes, paws and nails if they need it.',
    cost: costs(25, 25, 30, 30),
  },
]
