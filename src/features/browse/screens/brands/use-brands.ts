import { useShopAddress } from '@/features/browse/use-shop-address'
import { useGetAllBrandsQuery } from '@/features/content/content-api'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useTranslation } from '@/i18n/use-translation'

/** The results of one brand. In its name a bare "-" would end the filter, and a "+" stand for a space. */
const brandPath = (name: string) =>
  `search?filters=brands_attr-${encodeURI(name).replaceAll('-', '%2D').replaceAll('+', '%2B')}`

export const useBrands = () => {
  const { t } = useTranslation()
  const navigateToSearch = useNavigateToSearch()
  const addressOf = useShopAddress()
  const { data, isLoading, isError, refetch } = useGetAllBrandsQuery()
  return {
    t,
    isLoading,
    isError,
    retry: () => void refetch(),
    alphabetSectionListData: (data?.items ?? []).map(({ letter, brands = [] }) => ({ letter, data: brands })),
    hrefOf: ({ name }: { name: string }) => addressOf(brandPath(name)),
    navigateToBrandScreen: ({ name }: { name: string }) => navigateToSearch(undefined, brandPath(name)),
  }
}
