import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'

/** The shop's products for repeat delivery: all of them, or those of one category. */
export const useTidewell = () => {
  const navigateToSearch = useNavigateToSearch()
  return {
    shopAll: () => navigateToSearch('', 'search?filters=tidewell-Yes'),
    shopCategory: (category: string) => {
      const name = encodeURI(category)
      navigateToSearch('', `product/listing/${name}?filters=category-${name}-tidewell-Yes`)
    },
  }
}
