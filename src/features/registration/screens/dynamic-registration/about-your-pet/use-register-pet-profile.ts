import { sub } from 'date-fns/sub'
import { useEffect, useEffectEvent, useState } from 'react'

import type { NewPet } from '@/api/contract/customers'
import { useToast } from '@/components/design-system'
import {
  useGetPetsQuery,
  useRegisterPetMutation,
  useSetPetIsRescueMutation,
} from '@/features/customer/pets-api'
import type { PetFormValues } from '@/features/my-pets/components/pet-form/pet-form-schema'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { setIsVipLinking } from '../../../registration-slice'
import type { RegistrationNavigation } from '../types'

/** The server wants a temperament, which nobody is asked for. */
const unknownTemperament = '2b964ff8-5e71-4464-82b3-6030907842z3'

export const newPetOf = (values: PetFormValues, now = new Date()): NewPet => ({
  name: values.name.trim(),
  typeId: values.typeId,
  ...(values.breedId && { breedId: values.breedId }),
  dateOfBirth:
    values.dateOfBirth ||
    sub(now, { years: Number(values.years), months: Number(values.months) }).toISOString(),
  neutered: 'Unknown',
  sex: 'Unknown',
  temperamentId: unknownTemperament,
})

export const useRegisterPetProfile = (navigation: RegistrationNavigation) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const isVipLinking = useAppSelector((state) => state.registration.isVipLinking)
  const { data: pets = [], isLoading } = useGetPetsQuery()
  const [registerPet, registration] = useRegisterPetMutation()
  const [setPetIsRescue, rescue] = useSetPetIsRescueMutation()
  const [hasCreated, setHasCreated] = useState(false)
  const [chosenMode, setChosenMode] = useState<'add' | 'summary'>()
  const [showsCreatedAlert, setShowsCreatedAlert] = useState(false)

  // Who brought a club card may have pets on it already.
  const screenMode = chosenMode ?? (isVipLinking && pets.length > 0 ? 'summary' : 'add')

  const onCreatePet = async (values: PetFormValues) => {
    const { data } = await registerPet(newPetOf(values))
    if (!data) return toast.show({ message: t('Common.somethingWentWrong'), variant: 'error' })
    // The pet is there, whether or not this is noted.
    if (values.rescue && data.globalPetId)
      await setPetIsRescue({ globalPetId: data.globalPetId, rescuedOrRehomed: true })
    setHasCreated(true)
    setShowsCreatedAlert(true)
    return setChosenMode('summary')
  }

  const navigateToAddPet = () => {
    setChosenMode('add')
    setShowsCreatedAlert(false)
    dispatch(setIsVipLinking(false))
  }

  const canGoBack = screenMode === 'add' && hasCreated
  const showBackButton = useEffectEvent((isShown: boolean) =>
    navigation.setParams({ leftButtonOnPress: isShown ? () => setChosenMode('summary') : undefined }),
  )
  useEffect(() => {
    showBackButton(canGoBack)
    return () => showBackButton(false)
  }, [canGoBack])

  return {
    pets,
    isLoading,
    isVipLinking,
    screenMode,
    showsCreatedAlert,
    onCreatePet,
    navigateToAddPet,
    isRegisteringPet: registration.isLoading || rescue.isLoading,
  }
}
