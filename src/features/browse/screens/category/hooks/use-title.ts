import type { ExploreMenuNode } from '@/api/contract/content'
import {
  useGetExploreMenuContentQuery,
  useGetSiteNavigationCategoriesQuery,
} from '@/features/content/content-api'
import type { RouteOf } from '@/navigation/routes'

import { readSlug } from '../entity'

/** Paths are written with a leading "/" or without. */
const plain = (path = '') => path.replace(/^\/+/, '')

const titleIn = ({ title, target, items = [] }: ExploreMenuNode, path: string): string | undefined =>
  plain(target?.value) === path ? title : items.map((item) => titleIn(item, path)).find(Boolean)

/**
 * What the shop calls a category: whatever led to the page says it. Whoever comes by an address gets it from the menu,
 * or from the page of the category above.
 */
export const useTitle = ({ slug, title, isFromAddress = false }: RouteOf<'Category'>['params']) => {
  const path = plain(slug)
  const above = readSlug(path.replace(/\/?[^/]*$/, ''))
  const menu = useGetExploreMenuContentQuery(undefined, { skip: !isFromAddress })
  const tiles = useGetSiteNavigationCategoriesQuery(above.encodedEntity, { skip: !isFromAddress })
  if (!isFromAddress) return { title, isNamed: true }
  const { topCategories = [], categories = [] } = tiles.data?.items ?? {}
  const tile = [...topCategories, ...categories].find(({ uri }) => plain(uri) === path)
  return {
    title: (menu.data && titleIn(menu.data, path)) ?? tile?.name,
    isNamed: !menu.isLoading && !tiles.isLoading,
  }
}
