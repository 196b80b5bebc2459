import { skipToken } from '@reduxjs/toolkit/query'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useGetCharities } from '@/features/customer/preferences-api'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useSearchPetCareCentresQuery } from '@/features/pet-care-centres/pet-care-centres-api'
import { useGetRegistrationDetailsQuery } from '@/features/registration/registration-api'

const everyStore = { groom: false, vets: false, retail: true, radiusMiles: 500 }

/** The stores and charities to choose from, and those that the customer chose before. */
export const useVipCharityData = () => {
  // A member who isn't signed in here is one who has just joined.
  const isSigningUp = !useIsSignedIn()
  const { data: details, isLoading: isLoadingDetails } = useGetRegistrationDetailsQuery(undefined, {
    refetchOnFocus: true,
  })
  const customerQuery = useGetCustomerQuery()
  const customer = customerQuery.data
  const postcode = customer?.deliveryAddresses.find(({ isPrimary }) => isPrimary)?.postcode
  const search = useSearchPetCareCentresQuery(
    customerQuery.isLoading ? skipToken : { ...everyStore, ...(postcode && { postcode }), isSigningUp },
  )
  const { charities, charityDonationTotal, isError, isLoadingCharities } = useGetCharities()

  const stores = (search.data?.petCareCentres ?? []).map(({ locationId: id, name }) => ({ id, name }))
  const storeId = details?.preferredPetCareCentreId || customer?.preferredPetCareCentreId
  return {
    stores,
    storesFailed: search.isError,
    charities: charities ?? [],
    charitiesFailed: isError,
    charityDonationTotal,
    recordedStoreId: (isSigningUp ? details : customer)?.preferredPetCareCentreId,
    preferredStore: stores.find(({ id }) => id === storeId),
    preferredCharity: charities?.find(({ id }) => id === customer?.charityId),
    isInitialising: isLoadingDetails || customerQuery.isLoading || search.isLoading || isLoadingCharities,
  }
}
