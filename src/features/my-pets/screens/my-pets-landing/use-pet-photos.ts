import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { shallowEqual } from 'react-redux'

import { fresh } from '@/api/api'
import type { CustomerPet } from '@/api/contract/customers'
import { petsApi } from '@/features/my-pets/pets-api'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

const { getPetImage } = petsApi.endpoints

/**
 * The pets' photos in the order of the pets, asked for anew each time that the screen comes to the front. One that
 * can't be had leaves the photo known so far; "no photo" takes it away.
 */
export const usePetPhotos = (pets: CustomerPet[]) => {
  const dispatch = useAppDispatch()
  // Holds on to them while other screens are in front.
  useEffect(() => {
    const held = pets.map(({ globalPetId }) => dispatch(getPetImage.initiate(globalPetId)))
    return () => held.forEach((photo) => photo.unsubscribe())
  }, [dispatch, pets])
  useFocusEffect(
    useCallback(() => {
      for (const { globalPetId } of pets) void dispatch(getPetImage.initiate(globalPetId, fresh))
    }, [dispatch, pets]),
  )
  return useAppSelector(
    (state) => pets.map(({ globalPetId }) => getPetImage.select(globalPetId)(state).data),
    shallowEqual,
  )
}
