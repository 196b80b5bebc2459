import { useWindowDimensions } from 'react-native'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useGetTopProductsContentQuery } from '@/features/content/content-api'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'

import { byRank, toCard } from '../product-card/product-card'

const widestCard = 280

export const useRecommendedProducts = () => {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const isSignedIn = useIsSignedIn()
  const { data: customer } = useGetCustomerQuery({ skip: !isSignedIn })
  const { data, isLoading } = useGetTopProductsContentQuery({ encodedType: 'Category', isSignedIn })
  return {
    t,
    isLoading,
    isSignedIn,
    petName: customer?.pets[0]?.name ?? t('RecommendedProducts.noPetDefault'),
    // Offers aren't marked here.
    dataAsProductTiles: byRank(data?.products).map((product) => ({
      ...toCard(product),
      variant: undefined,
    })),
    itemWidth: Math.min(0.62 * width, widestCard),
  }
}
