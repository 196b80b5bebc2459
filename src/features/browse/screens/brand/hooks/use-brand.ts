import type { BrandDetails } from '@/api/contract/content'
import { colours } from '@/components/design-system'
import { useCategoryAndBrandNavigation } from '@/features/browse/use-category-and-brand-navigation'
import { useShopAddress } from '@/features/browse/use-shop-address'
import { useGetBrandPageQuery } from '@/features/content/content-api'
import type { RouteOf } from '@/navigation/routes'

const toBrandDetails = ({ header = '', description = '', detailItems = [] }: BrandDetails = {}) => {
  const points = detailItems.map((item) => ({
    heading: item.header,
    subtext: item.description,
    imageUri: item.image?.url ?? '',
  }))
  const usps = points.flatMap((_, index) => (index % 2 ? [] : [points.slice(index, index + 2)]))
  return { title: header, subtitle: description, usps }
}

const toFurtherDetails = ({ header = '', detailItems = [] }: BrandDetails) => ({
  title: header,
  items: detailItems.map(({ header: title, description, image }) => ({
    title,
    description,
    imageUrl: image?.url ?? '',
    backgroundColor: colours.flavours['off-white'].value,
  })),
})

export type BrandProps = { route: RouteOf<'Brand'> }

export const useBrand = ({ route }: BrandProps) => {
  const encodedEntity = encodeURI(route.params.brand)
  const { data, isLoading, isError, refetch } = useGetBrandPageQuery(encodedEntity)
  const { handleDestinationWithOptions } = useCategoryAndBrandNavigation()
  const addressOf = useShopAddress()
  const { brandMarketingType, brandDetails, furtherBrandDetails, ...blocks } =
    data?.brandPageBlocks?.[0] ?? {}
  return {
    isLoading,
    isError: isError && !data,
    retry: () => void refetch(),
    showBasic: brandMarketingType === 'Standard',
    page: {
      ...blocks,
      encodedEntity,
      petMenu: (blocks.shopByBlock?.categories ?? []).map(({ text, image, path }) => ({
        label: text,
        labelColor: colours.brand.dark.value,
        imageUri: image?.url ?? '',
        avatarItemHref: addressOf(path),
        avatarItemOnPress: () => handleDestinationWithOptions(path),
      })),
      brandDetailsData: toBrandDetails(brandDetails),
      furtherBrandDetails: furtherBrandDetails && toFurtherDetails(furtherBrandDetails),
    },
  }
}

/** What both templates draw. */
export type BrandPageData = ReturnType<typeof useBrand>['page']
