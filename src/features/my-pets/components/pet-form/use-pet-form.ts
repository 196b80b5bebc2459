import { useEffect, useEffectEvent, useState } from 'react'
import { useForm, useWatch, type Resolver } from 'react-hook-form'

import type { PetType } from '@/api/contract/customers'
import type { WithLists } from '@/api/contract/with-lists'
import { getPetFormSchema, type PetFormShape } from '@/features/my-pets/pet-form-schema'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { getPetType, petTypeIdOf, type CatOrDog } from '@/features/my-pets/pet-types'
import { useGetPetTypesQuery } from '@/features/my-pets/pet-types-api'
import { config, isOn } from '@/platform/config'
import { logTraceToAppInsights } from '@/telemetry/telemetry'
import { formResolver } from '@/validation/schemas'

export type PetFormOptions = {
  /** Read once, when the form is made. */
  defaultValues?: PetFormValues
  /** The form is about a pet of this kind, and offers no other. */
  preloadedPetType?: CatOrDog
  acceptsPetWeight?: boolean
  hideMicrochip?: boolean
  isHealthPlan?: boolean
}

const noAge = { dateOfBirth: '', approximatePetAge: { years: '', months: '' } }
const noBreed = { id: '', name: '' }
const empty: Required<Omit<PetFormValues, 'image'>> = {
  name: '',
  typeId: '',
  breed: noBreed,
  ...noAge,
  rescue: false,
  microchipNumber: '',
  weight: '',
  isFirstTreatment: false,
  treatmentDate: '',
}

/** The pet form's state. What it asks for follows the kind of pet. */
export const usePetForm = ({
  defaultValues,
  preloadedPetType,
  acceptsPetWeight = false,
  hideMicrochip = false,
  isHealthPlan = false,
}: PetFormOptions) => {
  const { data: petTypes } = useGetPetTypesQuery()
  const [isAgeInYears, setIsAgeInYears] = useState(false)
  // A pet that was saved without a breed isn't asked for one, until its kind is pressed.
  const [asksForBreed, setAsksForBreed] = useState(
    !defaultValues?.typeId || Boolean(defaultValues.breed?.name),
  )

  const petTypeOf = (typeId = '') =>
    petTypes?.petTypes.find(({ globalPetTypeId }) => globalPetTypeId === typeId)
  const shapeFor = (typeId?: string): PetFormShape => {
    const isCatOrDog = getPetType(typeId) !== 'Unknown'
    return {
      isBreedInputVisible: asksForBreed && Boolean(petTypeOf(typeId)?.breeds.length),
      isAgeInYears,
      showsWeight: isCatOrDog && acceptsPetWeight,
      showsMicrochip: isCatOrDog && !hideMicrochip && isOn(config.SHOW_EDIT_MICROCHIP),
      showsRescue: isCatOrDog,
      isHealthPlan,
    }
  }

  const form = useForm<PetFormValues>({
    resolver: (values, ...rest) => {
      const check = formResolver(getPetFormSchema(shapeFor(values.typeId))) as Resolver<PetFormValues>
      return check(values, ...rest)
    },
    mode: 'onChange',
    defaultValues: {
      ...empty,
      ...(preloadedPetType && { typeId: petTypeIdOf(preloadedPetType) }),
      ...defaultValues,
    },
  })
  const { control, setValue, clearErrors, trigger } = form
  // The breed is drawn after the fields below it, but comes first when a customer is led to what is missing.
  for (const field of ['name', 'typeId', 'breed.id'] as const) form.register(field)
  const [typeId, name = ''] = useWatch({ control, name: ['typeId', 'name'] })

  // A stored number that breaks the rules says so at once.
  const checkMicrochip = useEffectEvent(() => {
    if (defaultValues?.microchipNumber) void trigger('microchipNumber')
  })
  useEffect(() => checkMicrochip(), [])

  const choosePetType = (chosen: WithLists<PetType>) => {
    logTraceToAppInsights(`Selected pet type ${chosen.globalPetTypeId}`)
    logTraceToAppInsights(() => `Breeds for pet type - ${JSON.stringify(chosen.breeds, null, 2)}`)
    logTraceToAppInsights(
      chosen.breeds.length
        ? 'Has breeds so setting breed input visible'
        : 'No breeds so setting breed input hidden',
    )
    setAsksForBreed(true)
    if (chosen.globalPetTypeId === typeId) return
    setValue('typeId', chosen.globalPetTypeId, { shouldDirty: true })
    setValue('breed', noBreed)
    logTraceToAppInsights('Clearing breed errors in form')
    clearErrors(['typeId', 'breed'])
  }

  /** The age is told in one way: what was given in the other is forgotten. */
  const chooseAgeInYears = (inYears: boolean) => {
    logTraceToAppInsights('Pet age tab selected')
    if (inYears === isAgeInYears) return
    setIsAgeInYears(inYears)
    setValue('dateOfBirth', noAge.dateOfBirth)
    setValue('approximatePetAge', noAge.approximatePetAge)
    clearErrors(['dateOfBirth', 'approximatePetAge'])
  }

  const handleSubmit = (onValid: (values: PetFormValues) => unknown) =>
    form.handleSubmit(
      (values) => {
        logTraceToAppInsights('Passed pet form validation')
        return onValid(values)
      },
      // The fields alone: the errors hold what was typed.
      (errors) => {
        const fields = Object.keys(errors).join(', ')
        logTraceToAppInsights(
          fields === 'weight' ? 'Weight error in form, not submitting' : `Pet form errors - ${fields}`,
        )
        if (errors.weight) logTraceToAppInsights('Setting weight error message')
      },
    )

  return {
    form,
    handleSubmit,
    shape: shapeFor(typeId),
    name: name.trim(),
    typeId,
    petType: petTypeOf(typeId),
    isCatOrDog: getPetType(typeId) !== 'Unknown',
    choosePetType,
    chooseAgeInYears,
  }
}
