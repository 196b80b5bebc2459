import type { BlockCallToAction } from '@/api/contract/content'
import { processPathToObject } from '@/features/search/parse-search-path'
import { setSortBy } from '@/features/search/search-slice'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useOpen } from '@/navigation/open'
import { useAppDispatch } from '@/store/hooks'

/** Opens what a block or tile of a content page leads to. */
export const useCMSNavigation = (callToAction?: BlockCallToAction) => {
  const dispatch = useAppDispatch()
  const open = useOpen()
  const navigateToSearch = useNavigateToSearch()

  const handleNavigation = () => {
    if (!callToAction?.path) return
    const [path = '', sortBy] = callToAction.path.split('&sortBy=')
    if (sortBy) dispatch(setSortBy(sortBy))

    switch (callToAction.destinationType) {
      case 'search':
        return navigateToSearch(processPathToObject(path).searchTerm, path)
      case 'plp':
        return navigateToSearch(undefined, path)
      case 'category':
        return open('Category', { title: path.slice(path.lastIndexOf('/') + 1), slug: path })
      case 'sign-up':
        return open('LoginScreen')
      case undefined:
      default:
        return open('HomeScreen')
    }
  }

  return { handleNavigation }
}
