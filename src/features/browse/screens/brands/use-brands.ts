import { useGetAllBrandsQuery } from '@/features/content/content-api'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useTranslation } from '@/i18n/use-translation'

/** The results of one brand. A bare "-" in its name would end the filter. */
export const brandPath = (name: string) =>
  `search?filters=brands_attr-${encodeURI(name).replaceAll('-', '%2D')}`

export const useBrands = () => {
  const { t } = useTranslation()
  const navigateToSearch = useNavigateToSearch()
  const { data, isLoading, isError, refetch } = useGetAllBrandsQuery()
  return {
    t,
    isLoading,
    isError,
    retry: () => void refetch(),
    alphabetSectionListData: (data?.items ?? []).map(({ letter, brands }) => ({ letter, data: brands })),
    navigateToBrandScreen: ({ name }: { name: string }) => navigateToSearch(undefined, brandPath(name)),
  }
}
