import type { ExploreMenuNode } from '@/api/contract/content'
import type { Destination } from '@/navigation/routes'

/** A row of the app's own. */
export type ExploreNavExtraItem = { title: string; destination: Destination }

/** A node of the menu that knows its place: the positions of its ancestors and its own. */
export type ExploreNavItem = Omit<ExploreMenuNode, 'items' | 'title'> &
  Partial<Pick<ExploreNavExtraItem, 'destination'>> & {
    title: string
    itemPath: number[]
    data: ExploreNavItem[]
  }

type Node = ExploreMenuNode & Partial<Pick<ExploreNavExtraItem, 'destination'>>

export const addPathsToItems = (
  { items = [], title = '', ...node }: Node,
  itemPath: number[] = [],
): ExploreNavItem => ({
  ...node,
  title,
  itemPath,
  data: items.map((item, index) => addPathsToItems(item, [...itemPath, index])),
})

/** The whole menu; rows of the app's own end its top tier. */
export const getWrappedExploreNav = (
  menu: ExploreMenuNode,
  extraItems: ExploreNavExtraItem[],
  title: string,
) => addPathsToItems({ ...menu, title, items: menu.items && [...menu.items, ...extraItems] })

/** The node at a place; the deepest one on the way there when the menu has changed meanwhile. */
export const getExploreNavTier = (itemPath: number[], root: ExploreNavItem) =>
  itemPath.reduce((tier, index) => tier.data[index] ?? tier, root)
