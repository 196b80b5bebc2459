import {
  useGetMyPetsRegisterBannerContentQuery,
  useGetPetInsuranceSupportBannerContentQuery,
  useGetSubscriptionBannerContentQuery,
} from '@/features/content/content-api'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { useOpen } from '@/navigation/open'

import { useRetryOnFocus } from './use-retry-on-focus'

/** What the editors say to guests and customers, and where it leads. */
export const useMyPetsLanding = () => {
  const open = useOpen()
  const { handleButtonPress } = useCtaDestination()
  const register = useRetryOnFocus(useGetMyPetsRegisterBannerContentQuery())
  const subscription = useRetryOnFocus(useGetSubscriptionBannerContentQuery())
  const insurance = useRetryOnFocus(useGetPetInsuranceSupportBannerContentQuery())
  return {
    registerBannerContent: register.data,
    isLoadingRegisterBanner: register.isLoading,
    hasRegisterBannerFailed: register.isError && !register.isFetching,
    reloadRegisterBanner: () => void register.refetch(),
    subscriptionContent: subscription.data,
    isLoadingSubscriptionBanner: subscription.isLoading,
    insuranceContent: insurance.data,
    isLoadingInsuranceSupportBanner: insurance.isLoading,
    onRegisterBannerButtonPress: () => handleButtonPress(register.data?.button.destination),
    onSubscriptionBannerButtonPress: () => handleButtonPress(subscription.data?.button.destination),
    // Wherever the copy leads.
    onInsuranceBannerButtonPress: () => open('PetPlanHome'),
  }
}
