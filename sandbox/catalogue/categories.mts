/** The shop's departments, by the names that facets, listings and menus use. Names are unique. */
export type Category = {
  name: string
  /** Last part of its address, such as "dog-food". */
  slug: string
  /** Address of its page: "category/dog/dog-food". */
  path: string
  parent?: Category
  children: Category[]
}

type Tree = { [name: string]: Tree | null }

const tree = {
  Dog: {
    'Dog food': { 'Dry dog food': null, 'Wet dog food': null, 'Puppy food': null, 'Senior dog food': null },
    'Dog treats': { 'Dog biscuits & bites': null, 'Dog chews & dental': null },
    'Dog toys': null,
    'Dog beds & blankets': null,
    'Dog collars, leads & coats': null,
    'Dog bowls & feeders': null,
    'Dog grooming': null,
    'Dog health & flea care': null,
    'Dog crates & travel': null,
  },
  Cat: {
    'Cat food': { 'Dry cat food': null, 'Wet cat food': null, 'Kitten food': null },
    'Cat treats': null,
    'Cat litter & trays': null,
    'Cat toys': null,
    'Cat scratchers & beds': null,
    'Cat bowls & fountains': null,
    'Cat grooming': null,
    'Cat health & flea care': null,
    'Cat carriers & travel': null,
  },
  'Small Animal': {
    'Small animal food': null,
    'Hay & grass': null,
    'Small animal treats': null,
    'Small animal bedding': null,
    'Hutches & cages': null,
    'Small animal toys & accessories': null,
  },
  'Bird & Wildlife': {
    'Cage bird food': null,
    'Bird cages & accessories': null,
    'Wild bird food': null,
    'Bird feeders & nest boxes': null,
    'Hedgehog & wildlife': null,
    'Chicken feed & care': null,
  },
  Fish: {
    'Fish food': null,
    Aquariums: null,
    'Filters, heaters & lighting': null,
    'Aquarium plants & ornaments': null,
    'Water care': null,
  },
  Reptile: {
    'Reptile food': null,
    Vivariums: null,
    'Reptile heating & lighting': null,
    'Reptile substrate & care': null,
  },
} satisfies Tree

type LeafOf<T> = { [K in keyof T & string]: T[K] extends null ? K : LeafOf<T[K]> }[keyof T & string]
/** Products stand in the departments that have no further ones. */
export type LeafCategory = LeafOf<typeof tree>

export const slugOf = (name: string): string =>
  name
    .toLowerCase()
    .replace(/&/g, 'and')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')

const grow = (branch: Tree, parent?: Category): Category[] =>
  Object.entries(branch).map(([name, below]) => {
    const slug = slugOf(name)
    const category: Category = {
      name,
      slug,
      path: `${parent?.path ?? 'category'}/${slug}`,
      parent,
      children: [],
    }
    category.children = grow(below ?? {}, category)
    return category
  })

export const departments: Category[] = grow(tree)

const flatten = (list: Category[]): Category[] => list.flatMap((entry) => [entry, ...flatten(entry.children)])
/** Every category, parents before their children. */
export const categories: Category[] = flatten(departments)

const key = (text: string) => slugOf(text.replace(/\+/g, ' '))
const bySlug = new Map(categories.map((entry) => [key(entry.name), entry]))

/** By its name or slug, in any letter case. */
export const findCategory = (nameOrSlug: string): Category | undefined => bySlug.get(key(nameOrSlug))

/** From the department down to the category itself. */
export const lineage = (category: Category): Category[] => [
  ...(category.parent ? lineage(category.parent) : []),
  category,
]
