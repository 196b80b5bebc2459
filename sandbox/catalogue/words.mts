/*
 * Scores products against a search term and completes half-typed phrases, both on words brought to
 * one normal form, so that a term and a product's text can meet. matchScore looks each word of the
 * term up in the product's weighted shelf, which is built on first use and then kept. suggest
 * keeps its list of phrases in the same way, so a product changed in place after that is still
 * found by its old words.
 */
import { categories, lineage } from './categories.mts'
import { products, type Product } from './products.mts'

/** "Puppies'" and "puppy" are one word, so are "toys" and "toy". */
const stem = (word: string): string =>
  word.length > 3 ? word.replace(/ies$/, 'y').replace(/([^s])s$/, '$1') : word

/**
 * NFD parts accents from their letters so that they can be dropped. Apostrophes go before the
 * split, so "Puppies’" stays one word and stems to "puppy". Dots survive, which keeps "1.5kg"
 * whole.
 */
const wordsOf = (text: string): string[] =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .split(/[^a-z0-9.]+/)
    .filter(Boolean)
    .map(stem)

const noise = new Set(['for', 'and', 'the', 'a', 'of', 'with', 'in', 'my'])

type Shelf = { words: string[]; weight: number }[]

const shelves = new Map<Product, Shelf>()

/** A product's words, by how much each place says about it. */
const shelfOf = (product: Product): Shelf => {
  const known = shelves.get(product)
  if (known) return known
  const { range, name, brand, category } = product
  const shelf = [
    { words: wordsOf(name), weight: 10 },
    { words: wordsOf(`${brand} ${range.title ?? ''}`), weight: 8 },
    { words: lineage(category).flatMap((entry) => wordsOf(entry.name)), weight: 6 },
    { words: wordsOf(`${range.alsoKnownAs ?? ''} ${(range.tags ?? []).join(' ')}`), weight: 4 },
  ]
  shelves.set(product, shelf)
  return shelf
}

/**
 * The best place counts, not the sum: a word in both name and brand scores 10. A mere beginning
 * earns half, so "pup" scores 5 against "puppy" in a name. A single letter has to match a whole
 * word.
 */
const wordScore = (shelf: Shelf, word: string): number =>
  Math.max(
    ...shelf.map(({ words, weight }) =>
      words.includes(word)
        ? weight
        : word.length > 1 && words.some((own) => own.startsWith(word))
          ? weight / 2
          : 0,
    ),
  )

/** 0: the product isn't meant. Every word has to be found somewhere. "*" and nothing mean them all. */
export const matchScore = (product: Product, term: string): number => {
  if (/^\s*\*?\s*$/.test(term)) return 1
  if (term.trim() === product.id || product.variants.some(({ id }) => id === term.trim())) return 100
  const words = wordsOf(term)
  // Noise words are skipped unless the term has nothing else, so "the" alone is still looked up.
  const meant = words.filter((word) => !noise.has(word))
  const scores = (meant.length ? meant : words).map((word) => wordScore(shelfOf(product), word))
  // One word found nowhere makes the whole score 0. A term of punctuation alone leaves no words
  // and also gives 0.
  return scores.length && !scores.includes(0) ? scores.reduce((sum, score) => sum + score, 0) : 0
}

const phrases = (): string[] => [
  ...categories.filter(({ parent }) => parent).map(({ name }) => name.toLowerCase()),
  ...new Set(products.map(({ brand }) => brand)),
  ...new Set(products.map(({ range }) => range.name.toLowerCase())),
  ...new Set(products.map(({ brand, category }) => `${brand} ${category.name.toLowerCase()}`)),
]

let known: string[] | undefined

/** Phrases in which each typed word begins a word; those that begin with the text come first. */
export const suggest = (typed: string, most = 8): string[] => {
  const text = typed.trim().toLowerCase()
  const words = wordsOf(text)
  if (words.length === 0) return []
  known ??= [...new Set(phrases())]
  return known
    .filter((phrase) => words.every((word) => wordsOf(phrase).some((own) => own.startsWith(word))))
    .toSorted(
      (one, other) =>
        Number(other.toLowerCase().startsWith(text)) - Number(one.toLowerCase().startsWith(text)) ||
        one.length - other.length,
    )
    .slice(0, most)
}
