import { useEffect, useEffectEvent, useState } from 'react'

import { useToast } from '@/components/design-system'
import { useCreatePet } from '@/features/my-pets/components/pet-form/use-create-pet'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { useGetPetsQuery } from '@/features/my-pets/use-get-pets-query'
import { setIsVipLinking } from '@/features/registration/registration-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logTraceToAppInsights } from '@/telemetry/telemetry'
import { useTraces } from '@/telemetry/use-traces'

import type { RegistrationNavigation } from '../types'

export const useRegisterPetProfile = (navigation: RegistrationNavigation) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const isVipLinking = useAppSelector((state) => state.registration.isVipLinking)
  const { data: pets = [], isLoading } = useGetPetsQuery()
  const createPet = useCreatePet()
  const [chosenMode, setChosenMode] = useState<'add' | 'summary'>()
  const [showsCreatedAlert, setShowsCreatedAlert] = useState(false)

  // They may have come with a club card, or been added before the page was loaded again.
  const screenMode = chosenMode ?? (isLoading || pets.length > 0 ? 'summary' : 'add')

  useTraces(() => ['Rendering register pet profile screen', `Register pet profile mode - ${screenMode}`])

  const onCreatePet = async (values: PetFormValues) => {
    const created = await createPet(values)
    logTraceToAppInsights(created ? 'Registered pet' : 'Registering pet failed')
    if (!created) return toast.show({ message: t('Common.somethingWentWrong'), variant: 'error' })
    setShowsCreatedAlert(true)
    return setChosenMode('summary')
  }

  const navigateToAddPet = () => {
    setChosenMode('add')
    setShowsCreatedAlert(false)
    dispatch(setIsVipLinking(false))
  }

  const canGoBack = screenMode === 'add' && pets.length > 0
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
  }
}
