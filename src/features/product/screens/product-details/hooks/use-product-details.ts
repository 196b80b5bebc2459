import { useIsInFront } from '@/components/use-is-in-front'
import { useGetProductByIdQuery } from '@/features/product/product-api'
import type { RouteOf } from '@/navigation/routes'

export const useProductDetails = (route: RouteOf<'ProductDetails'>) => {
  const isFocused = useIsInFront()
  const { data, error, isFetching } = useGetProductByIdQuery(route.params.baseProductId, {
    refetchOnReconnect: true,
  })
  return {
    isFocused,
    productData: data,
    productError: data ? undefined : error,
    productIsLoading: isFetching && !data,
    isHealthPlanItem: Boolean(
      data?.products.length &&
      data.products.every(({ subscriptionOptions }) => subscriptionOptions.type === 'HealthPlan'),
    ),
  }
}
