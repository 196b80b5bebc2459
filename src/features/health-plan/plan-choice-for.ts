import { fresh } from '@/api/api'
import type { BasketLine } from '@/api/contract/basket'
import type { AppDispatch } from '@/app/store'
import { getPetType } from '@/features/my-pets/pet-types'
import { temporaryPetApi } from '@/features/my-pets/temporary-pet-api'
import { productApi } from '@/features/product/product-api'
import type { HealthPlanProduct } from '@/navigation/routes'

const { getProductById } = productApi.endpoints
const { getTemporaryPet } = temporaryPetApi.endpoints

type PlanChoice = HealthPlanProduct & { petType: 'Dog' | 'Cat' }

/** What lets a customer choose the pet for a removed line anew; nothing when that can't be found out. */
export const planChoiceFor =
  ({ baseProductId, productId, productSubscriptionResponse: plan }: BasketLine) =>
  async (dispatch: AppDispatch): Promise<PlanChoice | undefined> => {
    const [product, pet] = await Promise.all([
      dispatch(getProductById.initiate(baseProductId, fresh)),
      dispatch(getTemporaryPet.initiate(plan?.subscriptionMetadata?.globalPetId ?? '', fresh)),
    ])
    const options = product.data?.products.find(({ id }) => id === productId)?.subscriptionOptions
    const petType = getPetType(pet.data?.typeId)
    if (!options || petType === 'Unknown') return undefined
    const { medicationLowerWeight, medicationUpperWeight, petTreatmentTypes = [] } = options
    return {
      baseProductId,
      productId,
      medicationLowerWeight,
      medicationUpperWeight,
      petTreatmentTypes,
      petType,
    }
  }
