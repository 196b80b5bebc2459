import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import type { BaseProduct, ProductVariant } from '@/api/contract/product'
import { useAuth } from '@/features/auth/use-auth'
import { type DrawerParams, DrawerRoutes, RootStackRoutes } from '@/navigation/routes'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'

type PlanPage = {
  product: BaseProduct
  selectedVariant: ProductVariant | undefined
  selectVariant: (id: string | null) => void
}

/** The choice of a pet and its weight, and the way into the sign-up of a plan. */
export const useHealthPlanContainer = ({ product, selectedVariant, selectVariant }: PlanPage) => {
  const { t } = useTranslation()
  const navigation = useNavigation<NavigationProp<DrawerParams>>()
  const { isSignedIn } = useAuth()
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
      medicationLowerWeight = 0,
      medicationUpperWeight = 0,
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
    navigation.navigate(DrawerRoutes.RootStack, {
      screen:
        isSignedIn || hasTemporaryPets ? RootStackRoutes.SelectExistingPet : RootStackRoutes.CreateHealthPlan,
      params,
    })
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
