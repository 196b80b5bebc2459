import { useRef, useState } from 'react'

import type { CustomerPet } from '@/api/contract/customers'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useToast } from '@/components/design-system'
import { useAuth } from '@/features/customer/use-auth'
import { selectIsGuest } from '@/features/customer/who-is-here'
import { isSignedInRoute, isSignedOutRoute, productOf } from '@/features/health-plan/route-params'
import { useTellPetMatch } from '@/features/my-pets/components/pet-match-modal'
import { newPetRecord } from '@/features/my-pets/new-pet-record'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { petTypeIdOf } from '@/features/my-pets/pet-types'
import { isSamePet, readPetsNow } from '@/features/my-pets/save-pet'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { HealthPlanRouteParams } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useExistingPet } from './use-existing-pet'
import { useStorePet } from './use-store-pet'

export type HealthPlanScreen = {
  navigation: { goBack: () => void }
  route: { params: HealthPlanRouteParams }
}

/** The pet that the plan will be for, with the id by which the retailer knows it. */
export type StagedPet = PetFormValues & { globalPetId?: string }

const stepNames = ['step1', 'step2', 'step3']

export const useCreateHealthPlan = ({ navigation, route: { params } }: HealthPlanScreen) => {
  const { t } = useTranslation()
  const open = useOpen()
  const toast = useToast()
  const tellPetMatch = useTellPetMatch()
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const { signIn } = useAuth()
  const storePet = useStorePet()
  const existing = useExistingPet(isSignedInRoute(params) ? params.globalPetId : undefined)
  const [currentStep, setCurrentStep] = useState(params.currentStep ?? 1)
  const [confirmed, setConfirmed] = useState<StagedPet>()
  const [isSigningIn, setIsSigningIn] = useState(false)
  const petsBefore = useRef<CustomerPet[]>(undefined)

  const goToTreatment = (pet: StagedPet) => {
    setConfirmed(pet)
    setCurrentStep(3)
  }

  const continueWithNewPet = async (values: PetFormValues) => {
    if (isSignedIn) {
      // As they were at the first press: a pet that this form has saved since is no double.
      petsBefore.current ??= await dispatch(readPetsNow())
      if (petsBefore.current?.some((pet) => isSamePet(pet, newPetRecord(values))))
        return tellPetMatch('body', navigation.goBack)
    }
    const stored = await storePet(values)
    if (!stored) return toast.show({ message: t('Common.errors.generic'), variant: 'error' })
    return goToTreatment({ ...values, globalPetId: stored.globalPetId })
  }

  /**
   * With a pet of the right kind among their own, the customer is asked for which one the plan is. What they have
   * written stays underneath, for a new pet after all.
   */
  const goOnSignedIn = async () => {
    if (!isSignedOutRoute(params)) return
    const pets = await dispatch(readPetsNow())
    if (pets?.some(({ typeId }) => typeId === petTypeIdOf(params.petType)))
      open('SelectExistingPet', { ...productOf(params), petType: params.petType })
  }

  const handleSignInPress = async () => {
    setIsSigningIn(true)
    await signIn(goOnSignedIn)
    setIsSigningIn(false)
  }

  const pet = confirmed ?? existing.pet
  return {
    steps: stepNames.map((name) => t(`CreateHealthPlan.StepIndicator.${name}`)),
    currentStep,
    incrementStep: () => setCurrentStep((step) => Math.min(step + 1, stepNames.length)),
    pet,
    isLoadingPet: existing.isLoading,
    /** "MM/YYYY"; empty when it isn't known. */
    lastTreatmentDate: (!confirmed?.isFirstTreatment && confirmed?.treatmentDate) || '',
    continueWithNewPet,
    continueWithKnownPet: goToTreatment,
    isGuest: useAppSelector(selectIsGuest),
    isSigningIn,
    handleSignInPress: () => void handleSignInPress(),
  }
}
