import { useAuth } from '@/features/customer/use-auth'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { useOpen } from '@/navigation/open'

/** Where the page leads: to the plans on sale, or to those that the customer has. */
export const useHealthPlanNavigation = () => {
  const open = useOpen()
  const openPlans = useOpenPlans()
  const navigateToSearch = useNavigateToSearch()
  const { isSignedIn, signIn } = useAuth()
  return {
    onShopNowPress: () =>
      open('SearchResults', { initialFacets: 'product/listing/Health%20Plans?filters=health_plan-Yes' }),
    handleGetStartedPress: () => navigateToSearch('', '/search?filters=health_plan-Yes'),
    handleAlreadyAMemberPress: () => {
      if (isSignedIn) openPlans()
      else void signIn(() => openPlans())
    },
  }
}
