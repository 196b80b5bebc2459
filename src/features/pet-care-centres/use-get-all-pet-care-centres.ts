import { skipToken } from '@reduxjs/toolkit/query'

import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'

import { useSearchPetCareCentresQuery } from './pet-care-centres-api'

/** The stores near the customer's home, as options to choose from. */
export const useGetAllPetCareCentres = () => {
  const { t } = useTranslation()
  const { data: customer, isLoading: isLoadingCustomer } = useGetCustomerQuery()
  const postcode = customer?.deliveryAddresses.find(({ isPrimary }) => isPrimary)?.postcode
  const search = useSearchPetCareCentresQuery(
    postcode ? { postcode, retail: true, groom: false, vets: false } : skipToken,
  )
  const stores = search.isError
    ? undefined
    : search.currentData?.petCareCentres.map(({ name, locationId }) => ({ label: name, value: locationId }))
  const placeholder = t('EditPreferredPetcareCentre.noStoresPlaceholder')
  return {
    formattedStores: stores ?? [{ label: placeholder, value: placeholder }],
    isLoadingPetCareCentres: isLoadingCustomer || search.isLoading,
    disableSubmit: !stores?.length,
    preferredPetCareCentreId: customer?.preferredPetCareCentreId,
  }
}
