/*
 * Gathers what the account overview shows: the latest order, the first pet, whether either query
 * failed, and the ways onward. Sections are changed through the store, screens through navigation.
 */
import { skipToken } from '@reduxjs/toolkit/query'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { setSelectedComponent, type AccountSectionId } from '@/features/customer/account-slice'
import { useGetPetsQuery } from '@/features/my-pets/use-get-pets-query'
import { useGetOrderHistoryQuery } from '@/features/orders/orders-api'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch } from '@/store/hooks'

export const useAccount = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  // skipToken holds the request back until the customer is signed in; after that, undefined is the
  // query's argument.
  const history = useGetOrderHistoryQuery(isSignedIn ? undefined : skipToken)
  const pets = useGetPetsQuery(!isSignedIn)
  // A skipped query doesn't count as loading, so isLoading also tests the sign-in. Without that,
  // the empty cards would show before anything had been asked for.
  return {
    t,
    latestOrder: history.data?.orders[0],
    hasHistoryFailed: history.isError,
    firstPet: pets.data?.[0],
    havePetsFailed: pets.isError,
    isLoading: !isSignedIn || history.isLoading || pets.isLoading,
    showSection: (id: AccountSectionId) => dispatch(setSelectedComponent(id)),
    navigateToAddPetProfile: () => open('AddPetProfileScreen'),
    navigateHome: () => open('HomeScreen'),
  }
}
