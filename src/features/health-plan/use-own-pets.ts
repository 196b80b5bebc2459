import { skipToken } from '@reduxjs/toolkit/query'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useGetTemporaryPetsQuery } from '@/features/my-pets/temporary-pet-api'
import { useGetPetsQuery } from '@/features/my-pets/use-get-pets-query'
import { useAppSelector } from '@/store/hooks'

/** The pets that a plan can be for: the customer's, or those that a guest described since the app was opened. */
export const useOwnPets = () => {
  const isSignedIn = useIsSignedIn()
  const temporaryIds = useAppSelector(({ registration }) => registration.temporaryPetIdArray)
  const own = useGetPetsQuery(!isSignedIn)
  const temporary = useGetTemporaryPetsQuery(isSignedIn || !temporaryIds.length ? skipToken : temporaryIds)
  const { data: pets, isLoading, isError, refetch } = isSignedIn ? own : temporary
  return { pets, isLoading, isError, reload: () => void refetch() }
}
