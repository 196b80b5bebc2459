import { useState } from 'react'
import { useForm } from 'react-hook-form'

import type { PetType } from '@/api/contract/customers'
import { useGetPetTypesQuery } from '@/features/account/account-api'
import { formResolver } from '@/validation/schemas'

import { getPetFormSchema, type PetFormValues } from './pet-form-schema'

const empty: PetFormValues = {
  name: '',
  typeId: '',
  breedId: '',
  breedName: '',
  dateOfBirth: '',
  years: '',
  months: '',
  rescue: false,
}

export const usePetForm = () => {
  const { data, isError, refetch } = useGetPetTypesQuery()
  const petTypes = data?.petTypes ?? []
  const [petType, setPetType] = useState<PetType>()
  const [isAgeInYears, setAgeInYears] = useState(false)
  const hasBreeds = Boolean(petType?.breeds.length)
  const form = useForm({
    resolver: formResolver(getPetFormSchema({ hasBreeds, isAgeInYears })),
    mode: 'onTouched',
    defaultValues: empty,
  })

  const choosePetType = (chosen: PetType) => {
    setPetType(chosen)
    form.setValue('typeId', chosen.globalPetTypeId)
    form.setValue('breedId', '')
    form.setValue('breedName', '')
    form.clearErrors(['typeId', 'breedName'])
  }

  /** The age is told in one way: what was given in the other is forgotten. */
  const chooseAgeInYears = (inYears: boolean) => {
    setAgeInYears(inYears)
    for (const field of ['dateOfBirth', 'years', 'months'] as const) form.resetField(field)
  }

  return {
    form,
    petTypes,
    hasNoTypes: isError,
    reloadTypes: () => void refetch(),
    petType,
    choosePetType,
    hasBreeds,
    isAgeInYears,
    chooseAgeInYears,
    isCatOrDog: petType?.name === 'Cat' || petType?.name === 'Dog',
  }
}
