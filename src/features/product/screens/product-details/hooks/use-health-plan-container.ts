import { useState } from 'react'

import type { BaseProduct, ProductVariant } from '@/api/contract/product'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

type PlanPage = {
  product: BaseProduct
  selectedVariant: ProductVariant | undefined
  selectVariant: (id: string | null) => void
}

/** The choice of a pet and its weight, and the way into the sign-up of a plan. */
export const useHealthPlanContainer = ({ product, selectedVariant, selectVariant }: PlanPage) => {
  const { t } = useTranslation()
  const open = useOpen()
  const isSignedIn = useIsSignedIn()
  const hasTemporaryPets = useAppSelector(({ registration }) => registration.temporaryPetIdArray.length > 0)

  const petTypes = product.itemSelectors[0]?.selectorValues ?? []
  const [selectedTopLevelLabel, setSelectedTopLevelLabel] = useState(
    petTypes.length === 1 ? petTypes[0]?.label : undefined,
  )
  const [wasPressed, setWasPressed] = useState(false)
  const missing = selectedTopLevelLabel ? (selectedVariant ? undefined : 'petWeightError') : 'petTypeError'
  const errorOf = (name: string) =>
    wasPressed && missing === name ? t(`HealthPlan.ProductDetails.${name}`) : undefined

  const onSetUpNowPress = () => {
    setWasPressed(Boolean(missing))
    if (!selectedVariant || !selectedTopLevelLabel) return
    const {
      medicationLowerWeight,
      medicationUpperWeight,
      petTreatmentTypes = [],
    } = selectedVariant.subscriptionOptions
    const params = {
      baseProductId: product.baseProductId,
      productId: selectedVariant.id,
      medicationLowerWeight,
      medicationUpperWeight,
      petTreatmentTypes,
      petType: selectedTopLevelLabel as 'Dog' | 'Cat',
    }
    open(isSignedIn || hasTemporaryPets ? 'SelectExistingPet' : 'CreateHealthPlan', params)
  }

  return {
    selectedTopLevelLabel,
    petTypeError: errorOf('petTypeError'),
    petWeightError: errorOf('petWeightError'),
    onSetUpNowPress,
    /** Another kind of pet has other weights. */
    onPetTypePress: (label: string) => {
      setSelectedTopLevelLabel(label)
      setWasPressed(false)
      selectVariant(null)
    },
    onWeightPress: (id: string | null) => {
      setWasPressed(false)
      selectVariant(id)
    },
  }
}
