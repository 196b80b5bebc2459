import { useState } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { productOf } from '@/features/health-plan/route-params'
import { useOwnPets } from '@/features/health-plan/use-own-pets'
import { useWeightCheck } from '@/features/health-plan/use-weight-check'
import { isOldEnoughForTreatment } from '@/features/my-pets/pet-age'
import { savedPetValues } from '@/features/my-pets/pet-form-values'
import { petTypeIdOf } from '@/features/my-pets/pet-types'
import { useGetPetTypesQuery } from '@/features/my-pets/pet-types-api'
import { activePlanOf } from '@/features/subscriptions/active-plan-of'
import { useGetHealthPlanSubscriptionsQuery } from '@/features/subscriptions/subscriptions-api'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { RootStackParams } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

import { hasSameTreatment, readPlansAndBasket } from './read-plans-and-basket'

export const useSelectExistingPet = (params: RootStackParams['SelectExistingPet']) => {
  const { t } = useTranslation()
  const open = useOpen()
  const confirm = useConfirm()
  const openPlans = useOpenPlans()
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const suitsTreatment = useWeightCheck(params)
  const own = useOwnPets()
  const types = useGetPetTypesQuery()
  const { data: plans } = useGetHealthPlanSubscriptionsQuery(undefined, { skip: !isSignedIn })
  const [selectedId, setSelectedId] = useState<string>()
  const [error, setError] = useState<string>()
  const product = productOf(params)

  const pets = (own.pets ?? []).filter(
    ({ typeId, dateOfBirth }) =>
      typeId === petTypeIdOf(params.petType) && isOldEnoughForTreatment(dateOfBirth),
  )
  const selectedPet = pets.find(({ globalPetId }) => globalPetId === selectedId)

  /** Says that the pet can't have this plan. */
  const refuse = (id: string, texts: string, petName: string, onConfirm: () => void = () => undefined) =>
    confirm({
      id,
      title: t(`SelectExistingPet.${texts}.title`, { petName }),
      body: t(`SelectExistingPet.${texts}.body`, { petName }),
      confirmLabel: t(`SelectExistingPet.${texts}.ctaText`),
      onConfirm,
    })

  const [submit, isChecking] = useOneAtATime(async () => {
    if (!selectedPet) return setError(t('SelectExistingPet.selectPetError'))
    const { globalPetId, name } = selectedPet
    // A second plan for one pet would be paid twice: what is known so far doesn't do.
    const now = await dispatch(readPlansAndBasket())
    if (!now) return setError(t('Common.errors.generic'))
    if (activePlanOf(now.plans, globalPetId))
      return refuse('add-to-plan-disallowed', 'AddToPlanDisallowedModal', name, openPlans)
    if (hasSameTreatment(now.basket, globalPetId, params.petTreatmentTypes))
      return refuse('treatment-type-in-basket', 'TreatmentTypeInBasket', name)
    if (isSignedIn) return open('CreateHealthPlan', { ...product, globalPetId })
    // A guest has told the weight a moment ago, for another product perhaps.
    if (suitsTreatment(savedPetValues(selectedPet, types.data?.petTypes)))
      open('CreateHealthPlan', { ...product, globalPetId, currentStep: 3 })
  })

  return {
    pets,
    isLoading: own.isLoading,
    hasFailed: own.isError,
    reload: own.reload,
    planOf: (globalPetId: string) => activePlanOf(plans, globalPetId),
    selectedPet,
    select: (globalPetId: string) => {
      setSelectedId(globalPetId)
      setError(undefined)
    },
    addPet: () =>
      open('CreateHealthPlan', { ...product, petType: params.petType, shouldCreatePetProfile: true }),
    error,
    submit: () => void submit(),
    isChecking,
  }
}
