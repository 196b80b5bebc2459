import { readSlug, startCase } from './entity'

test.each([
  ['category/dog', 'dog', 'dog', 1],
  ['/category/dog', 'dog', 'dog', 1],
  ['category/dog/dog%20food', 'dog food', 'dog%20food', 2],
  ['dog', 'dog', 'dog', 0],
  ['category/', '', '', 1],
  ['category/100%', '100%', '100%25', 1],
])('%s names %s', (slug, entity, encodedEntity, categoryDepth) => {
  expect(readSlug(slug)).toEqual({ entity, encodedEntity, categoryDepth })
})

test.each([
  ['dog-food', 'Dog Food'],
  ['puppy2-food', 'Puppy 2 Food'],
  ["cat's toys", 'Cats Toys'],
])('%s is filed as %s', (entity, title) => {
  expect(startCase(entity)).toBe(title)
})
