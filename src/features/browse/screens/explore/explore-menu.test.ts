import { getExploreNavTier, getWrappedExploreNav } from './explore-menu'

const extra = { title: 'Brands', destination: { name: 'Brands' as const } }
const menu = { title: 'Shop', items: [{ title: 'Dog' }, { title: 'Cat', items: [{}, { title: 'Toys' }] }] }

test('each node knows its place, and the extra rows end the top tier only', () => {
  const root = getWrappedExploreNav(menu, [extra], 'Shop by pet')
  expect(root).toMatchObject({ title: 'Shop by pet', itemPath: [] })
  expect(root.data.map(({ title, itemPath }) => [title, itemPath])).toEqual([
    ['Dog', [0]],
    ['Cat', [1]],
    ['Brands', [2]],
  ])
  expect(getExploreNavTier([1], root).data.map(({ title, itemPath }) => [title, itemPath])).toEqual([
    ['', [1, 0]],
    ['Toys', [1, 1]],
  ])
})

test('a menu without rows gets no extra ones', () => {
  expect(getWrappedExploreNav({}, [extra], 'Shop by pet').data).toEqual([])
})

test('a place that the menu no longer has shows the deepest tier above it', () => {
  const root = getWrappedExploreNav(menu, [], 'Shop by pet')
  expect(getExploreNavTier([1, 4, 2], root).title).toBe('Cat')
})
