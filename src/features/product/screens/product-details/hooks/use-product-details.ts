import { useIsInFront } from '@/components/use-is-in-front'
import { useGetProductByIdQuery } from '@/features/product/product-api'
import type { RouteOf } from '@/navigation/routes'

export const useProductDetails = (route: RouteOf<'ProductDetails'>) => {
  const isFocused = useIsInFront()
  const { data, error, isLoading } = useGetProductByIdQuery(route.params.baseProductId)
  return {
    isFocused,
    productData: data,
    productError: error,
    productIsLoading: isLoading,
    isHealthPlanItem: Boolean(
      data?.products.length &&
      data.products.every(({ subscriptionOptions }) => subscriptionOptions.type === 'HealthPlan'),
    ),
  }
}
